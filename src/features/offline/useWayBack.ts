import { useEffect } from 'react';

import { answered, http } from '../../data';
import { onChange } from '../../platform/reachability';
import { restart } from '../../platform/restart';
import { dispatch, OfflineActionTypes as Offline } from '../../store';
import { sendQueuedEvents } from '../bluetooth/queuedEvents';
import { doorsAtRest } from '../unlock/doors/operation';

const UNTIL_NEXT_LOOK = 10_000;

/** Whether the server can be reached. A refusal also proves this, but a connection to some network doesn't. */
const isServerThere = () =>
  answered(http.get('/Global/getPlatformParams')).then(
    () => true,
    (error: unknown) => !!(error as { response?: unknown }).response,
  );

/** Sends what has waited on the phone, and restarts the app, which then finds the ride by itself. */
async function returnOnline() {
  await sendQueuedEvents().catch((error: unknown) => console.warn('The events stay for the next start', error));
  // Waits for the doors, since a restart now could leave the car half locked.
  await doorsAtRest();
  dispatch({ type: Offline.RESET_STATE });
  restart();
}

/** Leaves the offline screen when the server can be reached again. */
export function useWayBack() {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;

    const look = async () => {
      const isThere = await isServerThere();
      if (isOver) return;
      if (isThere) {
        isOver = true;
        void returnOnline();
        return;
      }
      dispatch({ type: Offline.SET_OFFLINE_STATE, payload: true });
      timer = setTimeout(look, UNTIL_NEXT_LOOK);
    };

    const stop = onChange((connected) => {
      clearTimeout(timer);
      if (connected) void look();
      else dispatch({ type: Offline.SET_OFFLINE_STATE, payload: true });
    });
    return () => {
      isOver = true;
      clearTimeout(timer);
      stop();
    };
  }, []);
}
