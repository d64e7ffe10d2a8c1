import dayjs from 'dayjs';

import * as analytics from '../../platform/analytics';
import { getItem } from '../../platform/storage';

interface Place {
  userLat?: number | null;
  userLng?: number | null;
}

async function isStage() {
  const address: unknown = JSON.parse((await getItem('Admin')) ?? 'null')?.operatorAPIUrl;
  return typeof address === 'string' && /stage|stg/.test(address);
}

/** Reports a press in a tutorial, with the slide on which it happened. Never fails, and nobody needs to wait for it. */
export async function TutorialEvent(
  name: string,
  customer: string | null | undefined,
  stage: number,
  clickedOn: string,
  description?: string | null,
  uid?: string | null,
  place?: Place | null,
) {
  try {
    await analytics.logEvent(name, {
      x_Customer: customer || 'logout',
      stage,
      clickedOn,
      event_description_client: description ?? null,
      timestamp: dayjs().format('YYYY-MM-DDTHH:mm:ss.SSS'),
      isStage: await isStage(),
      uid: uid ?? null,
      latitude: place?.userLat ?? null,
      longitude: place?.userLng ?? null,
    });
  } catch (error) {
    console.warn(`The event "${name}" was not sent`, error);
  }
}
