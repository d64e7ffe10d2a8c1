import { A2B_FLOW_ID } from '../../core/operatorNumbers';
import { fleetOf, report } from '../reports/report';
import { IN_RIDE } from '../reports/rideReports';
import { HELP_ID, readAttemptId } from '../reports/roadReports';

/** Tells analytics that a PIN was typed, never which. Of round trips they hear only when help was needed. */
export async function reportPin(projectId: number, isFromHelp: boolean) {
  if (projectId !== A2B_FLOW_ID && !isFromHelp) return;
  report({
    event: IN_RIDE,
    description: isFromHelp ? 'unlock doors (from help section)' : 'unlock doors enter last digit',
    clientPath: '/UnLockDoor',
    uid: await readAttemptId(isFromHelp ? HELP_ID : undefined),
    fleet: fleetOf(projectId),
    guest: 'no token contact Pelmar',
  });
}
