import { logEvent } from '../../core/logEvent';
import { A2B_FLOW_ID } from '../../core/operatorNumbers';
import { ATTEMPT_ID } from '../../data';
import { getItem } from '../../platform/storage';
import { getState } from '../../store';

const HELP_ID = 'help_service_uid';

/** Tells analytics that a PIN was typed, never which. Of round trips they hear only when help was needed. */
export async function reportPin(projectId: number, isFromHelp: boolean) {
  const isOneWay = projectId === A2B_FLOW_ID;
  if (!isOneWay && !isFromHelp) return;
  const uid = await getItem(isFromHelp ? HELP_ID : ATTEMPT_ID).catch(() => null);
  const { db, location } = getState();
  logEvent(
    'Tap_Button_In_Ride',
    db.user?.personal?.customerToken ?? 'no token contact Pelmar',
    isFromHelp ? 'unlock doors (from help section)' : 'unlock doors enter last digit',
    '/UnLockDoor',
    uid,
    location,
    isOneWay ? 'a2b' : 'a2a',
  );
}
