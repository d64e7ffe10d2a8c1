import dayjs from 'dayjs';

import * as analytics from '../platform/analytics';
import { getItem } from '../platform/storage';

interface Place {
  userLat?: number | null;
  userLng?: number | null;
}

export type FleetType = 'a2a' | 'a2b';

/** Absent while no configuration is stored. */
async function isStage() {
  const address = JSON.parse((await getItem('Admin')) ?? 'null')?.operatorAPIUrl;
  return typeof address === 'string' ? { isStage: /stage|stg/.test(address) } : {};
}

/**
 * Reports an event to the hosted analytics service, with its time and the kind of server. Never fails, and nobody
 * needs to wait for it.
 */
export async function report(name: string, values: Parameters<typeof analytics.logEvent>[1]) {
  try {
    const timestamp = dayjs().format('YYYY-MM-DDTHH:mm:ss.SSS');
    await analytics.logEvent(name, { ...values, timestamp, ...(await isStage()) });
  } catch (error) {
    console.warn(`The event "${name}" was not sent`, error);
  }
}

/** Reports a tap or a popup. `clientPath` is the server path that the tap calls, `uid` joins the events of one reservation. */
export const logEvent = (
  name: string,
  customerToken: string | null | undefined,
  description: string,
  clientPath?: string | null,
  uid?: string | null,
  place?: Place | null,
  fleetType?: FleetType | null,
) =>
  report(name, {
    x_Customer: customerToken || 'logout',
    event_description: description,
    event_description_client: clientPath ?? null,
    uid: uid ?? null,
    latitude: place?.userLat || null,
    longitude: place?.userLng || null,
    fleetType: fleetType ?? null,
  });
