import type { FastifyInstance } from 'fastify';
import { randomUUID } from 'node:crypto';
import { cut } from './faults';

/** Ends every message of the hub's protocol. */
const END = '\x1e';
const PING_EVERY = 15_000;
const CALL = 1;
const COMPLETION = 3;
const PING = 6;
const END_BY_SERVER = 7;

interface Socket {
  readyState: number;
  send(text: string): void;
  close(): void;
  /** Breaks the connection without closing it in good order. */
  terminate(): void;
  on(event: 'message' | 'close', listener: (data: Buffer) => void): void;
}

interface Connection {
  /** The customer whose phone it is. A connection outlives the tokens that opened it. */
  customer: string;
  socket?: Socket;
}

const OPEN = 1;

interface HubCall {
  type?: number;
  protocol?: string;
  target?: string;
  arguments?: unknown[];
  invocationId?: string;
}

const parsed = (text: unknown) => {
  try {
    return JSON.parse(String(text)) as Record<string, unknown> | null;
  } catch {
    return undefined;
  }
};

/** The real-time hub: pushes messages to signed-in customers and remembers what the app acknowledged. */
export class Hub {
  readonly acknowledged: unknown[] = [];
  /** Messages that no phone has acknowledged yet. */
  private waiting: { id: unknown; customer: string; text: string }[] = [];
  private readonly connections = new Map<string, Connection>();

  constructor(
    private readonly ownerOf: (token: string) => string | undefined,
    private readonly isOffline: () => boolean,
  ) {}

  get connected() {
    return [...this.connections.values()].filter(({ socket }) => socket?.readyState === OPEN);
  }

  private send(text: string, customer?: string) {
    const receivers = this.connected.filter((one) => !customer || one.customer === customer);
    const call = JSON.stringify({ type: CALL, target: 'SignalRPostAction', arguments: [text] }) + END;
    receivers.forEach(({ socket }) => socket?.send(call));
    return receivers.length;
  }

  /** Calls "SignalRPostAction" on all phones, or on those of one customer. */
  push(message: Record<string, unknown> | string, customer?: string) {
    const text = typeof message === 'string' ? message : JSON.stringify(message);
    if (customer) this.waiting.push({ id: parsed(text)?.MessageId, customer, text });
    return this.send(text, customer);
  }

  /** Sends messages again that a customer may have missed. */
  repeat(customer: string) {
    for (const one of this.waiting) if (one.customer === customer) this.send(one.text, customer);
  }

  /** Breaks all connections, as a tunnel does, or ends them in good order, as a server does that stops. */
  disconnect(how: 'cut' | 'end') {
    for (const { socket } of this.connected) {
      if (how === 'end') socket?.send(JSON.stringify({ type: END_BY_SERVER }) + END);
      if (how === 'end') socket?.close();
      else socket?.terminate();
    }
  }

  forget() {
    this.acknowledged.length = 0;
    this.waiting = [];
  }

  /** Answers a call of a phone. Returns nothing when all is well, else what is wrong. */
  private answer({ target, arguments: [text] = [] }: HubCall) {
    if (target !== 'AppToServer') return `Unknown method ${target}`;
    const message = parsed(text);
    if (!message) return 'The message is not JSON';
    this.acknowledged.push(message);
    this.waiting = this.waiting.filter(({ id }) => id !== message.MessageId);
    return undefined;
  }

  private receive(socket: Socket, data: string) {
    for (const part of data.split(END).filter(Boolean)) {
      const message = (parsed(part) ?? {}) as HubCall;
      if (message.protocol) socket.send(`{}${END}`);
      if (message.type !== CALL) continue;
      const error = this.answer(message);
      const { invocationId } = message;
      const outcome = error ? { error } : { result: null };
      if (invocationId) socket.send(JSON.stringify({ type: COMPLETION, invocationId, ...outcome }) + END);
    }
  }

  serve(app: FastifyInstance) {
    app.post('/api/negotiate', (request, reply) => {
      if (this.isOffline()) return cut(request, reply);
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
      if (this.isOffline()) return socket.terminate();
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
