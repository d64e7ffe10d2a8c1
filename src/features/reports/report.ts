import { logEvent, type FleetType } from '../../core/logEvent';
import { A2B_FLOW_ID } from '../../core/operatorNumbers';
import * as analytics from '../../platform/analytics';
import { getState } from '../../store';

export interface Reported {
  event: string;
  description: string;
  /** The path of the server call that follows. */
  clientPath?: string;
  /** An id that joins all reports of one reservation, or of one request for help. */
  uid?: string | null;
  fleet?: FleetType;
  /** Reported in place of the customer when nobody is signed in. */
  guest?: string;
}

export const fleetOf = (projectId?: number): FleetType => (projectId === A2B_FLOW_ID ? 'a2b' : 'a2a');

const customerOr = (guest?: string) => getState().db.user?.personal?.customerToken || guest;

/** Tells analytics of a tap or a popup. */
export function report({ event, description, clientPath, uid, fleet, guest }: Reported) {
  void logEvent(event, customerOr(guest), description, clientPath, uid, getState().location, fleet);
}

/** Measures the time from a tap until the trace is stopped. */
export const measure = (
  name: string,
  { event, description, uid, guest = 'no token' }: Pick<Reported, 'event' | 'description' | 'uid' | 'guest'>,
) =>
  analytics.startTrace(name, {
    event_name: event,
    x_customer: customerOr(guest),
    event_description: description,
    ...(uid && { uid }),
  });

/** Tells analytics of a press that belongs to no attempt. */
export function reportClick(description: string, guest: string) {
  const timestamp = new Date().toString();
  void analytics.logEvent('click_btn', { x_Customer: customerOr(guest), event_description: description, timestamp });
}
