import { report } from '../../core/logEvent';

interface Place {
  userLat?: number | null;
  userLng?: number | null;
}

/** Reports a press in a tutorial, with the slide on which it happened. */
export const TutorialEvent = (
  name: string,
  customer: string | null | undefined,
  stage: number,
  clickedOn: string,
  description?: string | null,
  uid?: string | null,
  place?: Place | null,
) =>
  report(name, {
    x_Customer: customer || 'logout',
    stage,
    clickedOn,
    event_description_client: description ?? null,
    isStage: false,
    uid: uid ?? null,
    latitude: place?.userLat ?? null,
    longitude: place?.userLng ?? null,
  });
