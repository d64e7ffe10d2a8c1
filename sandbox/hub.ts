import type { FastifyInstance } from 'fastify';
import { randomUUID } from 'node:crypto';

/** Ends every message of the hub's protocol. */
const END = '\x1e';
const PING_EVERY = 15_000;
const CALL = 1;
const COMPLETION = 3;
const PING = 6;

interface Socket {
  readyState: number;
  send(text: string): void;
  close(): void;
  on(event: 'message' | 'close', listener: (data: Buffer) => void): void;
}

interface Connection {
  /** Whose phone it is. A connection outlives the tokens that opened it. */
  customer: string;
  socket?: Socket;
}

const OPEN = 1;

/** The real-time hub: pushes messages to signed-in customers and remembers what the app acknowledged. */
export class Hub {
  readonly acknowledged: unknown[] = [];
  private readonly connections = new Map<string, Connection>();

  constructor(private readonly ownerOf: (token: string) => string | undefined) {}

  get connected() {
    return [...this.connections.values()].filter(({ socket }) => socket?.readyState === OPEN);
  }

  /** Calls "SignalRPostAction" on all phones, or on those of one customer. */
  push(message: Record<string, unknown> | string, customer?: string) {
    const text = typeof message === 'string' ? message : JSON.stringify(message);
    const receivers = this.connected.filter((one) => !customer || one.customer === customer);
    const call = JSON.stringify({ type: CALL, target: 'SignalRPostAction', arguments: [text] }) + END;
    receivers.forEach(({ socket }) => socket?.send(call));
    return receivers.length;
  }

  private receive(socket: Socket, data: string) {
    for (const part of data.split(END).filter(Boolean)) {
      const message = JSON.parse(part);
      if (message.protocol) socket.send(`{}${END}`);
      if (message.type !== CALL) continue;
      if (message.target === 'AppToServer') this.acknowledged.push(JSON.parse(message.arguments[0]));
      if (message.invocationId) {
        socket.send(JSON.stringify({ type: COMPLETION, invocationId: message.invocationId, result: null }) + END);
      }
    }
  }

  serve(app: FastifyInstance) {
    app.post('/api/negotiate', (request, reply) => {
      const customer = this.ownerOf(String(request.headers['x-token'] ?? ''));
      if (!customer || !request.headers.env) return reply.code(401).send();
      const id = randomUUID();
      this.connections.set(id, { customer });
      return {
        negotiateVersion: 1,
        connectionId: id,
        connectionToken: id,
        availableTransports: [{ transport: 'WebSockets', transferFormats: ['Text'] }],
      };
    });

    app.get('/api/', { websocket: true }, (socket: Socket, request) => {
      const id = (request.query as { id?: string }).id ?? '';
      const connection = this.connections.get(id);
      if (!connection) return socket.close();
      connection.socket = socket;
      const pings = setInterval(() => socket.send(JSON.stringify({ type: PING }) + END), PING_EVERY);
      socket.on('message', (data: Buffer) => this.receive(socket, data.toString()));
      socket.on('close', () => {
        clearInterval(pings);
        this.connections.delete(id);
      });
    });
  }
}
