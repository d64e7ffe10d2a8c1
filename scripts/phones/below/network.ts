import { emit } from './events';

type Headers = [name: string, value: string][];

export interface Answer {
  status: number;
  headers: Headers;
  text: string;
  base64: string;
}

/** Sends a request over the machine's own network. */
export declare function ask(url: string, how: { method: string; headers: Headers; body?: unknown }): Promise<Answer>;

interface Request {
  method: string;
  headers: Headers;
  /** The body of the request as a text. Forms with pictures can't be sent. */
  data: { string?: string };
  responseType: string;
}

/** Sends a request, and tells the toolkit of the answer by events. */
async function send(id: number, url: string, { method, headers, data, responseType }: Request) {
  try {
    const answer = await ask(url, { method, headers, body: data.string });
    emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
    emit('didReceiveNetworkData', [id, responseType === 'text' ? answer.text : answer.base64]);
    emit('didCompleteNetworkResponse', [id, null, false]);
  } catch (error) {
    emit('didCompleteNetworkResponse', [id, String(error), false]);
  }
}

let sent = 0;

/** The calls by which the toolkit sends a request, which differ between the systems. */
export const requests = {
  android: {
    sendRequest(
      method: string,
      url: string,
      id: number,
      headers: Headers,
      data: Request['data'],
      responseType: string,
    ) {
      send(id, url, { method, headers, data, responseType });
    },
  },
  ios: {
    sendRequest({ url, headers, ...rest }: Request & { url: string }, tellId: (id: number) => void) {
      sent += 1;
      tellId(sent);
      send(sent, url, { ...rest, headers: Object.entries(headers) as never });
    },
  },
};

/** The native half of `fetch`. */
class NativeResponse extends expo.SharedObject {
  answer?: Answer;

  get status() {
    return this.answer?.status;
  }
  get _rawHeaders() {
    return this.answer?.headers;
  }
  async text() {
    return this.answer?.text;
  }
}

class NativeRequest extends expo.SharedObject {
  constructor(private readonly response: NativeResponse) {
    super();
  }
  async start(url: string, how: Omit<Request, 'data'>, body: unknown) {
    this.response.answer = await ask(url, { ...how, body });
  }
  cancel() {}
}

export const fetching = { NativeRequest, NativeResponse };
