import type { FastifyReply, FastifyRequest } from 'fastify';
import { stateOf } from './world/world';

/** What can be made to go wrong with a call, once or always. */
export interface Fault {
  /** The last fixed word of the path ("EndReservation"), or a part of the path with a slash. */
  call: string;
  /**
   * `refuse`: an error status with the code as body; `silence`: no answer ever; `cutBefore`, `cutAfter`:
   * the line breaks before or after the work is done; `delay`: a late but good answer; `page`: a hotel's login page
   * in place of the answer; `gateway`: a gateway gives up waiting, but the work is done; `twice`: a phone or proxy
   * repeats the call, and the second answer arrives.
   */
  kind: 'refuse' | 'silence' | 'cutBefore' | 'cutAfter' | 'delay' | 'page' | 'gateway' | 'twice';
  code?: number | string;
  status?: number;
  /** The length of a delay. */
  milliseconds?: number;
  always?: boolean;
}

export const faults = stateOf(() => ({ list: [] as Fault[], offline: false }));

function concerns({ call }: Fault, request: FastifyRequest) {
  const path = request.url.split('?')[0].toLowerCase();
  const name = call.toLowerCase();
  return name.includes('/') ? path.includes(name) : path.split('/').includes(name);
}

/** The fault for this request, if there is one. A fault that was meant for one request is used up. */
export function takeFault(state: { list: Fault[]; offline: boolean }, request: FastifyRequest): Fault | undefined {
  if (state.offline) return { call: '', kind: 'cutBefore' };
  const fault = state.list.find((one) => concerns(one, request));
  if (fault && !fault.always) state.list.splice(state.list.indexOf(fault), 1);
  return fault;
}

/** Breaks the line without a byte of an answer. */
export function cut(request: FastifyRequest, reply: FastifyReply) {
  reply.hijack();
  request.raw.socket.destroy();
}
