import { A2B_FLOW_ID } from '../../data';
import * as routes from '../../navigation/routes';
import { Actions } from '../../navigation/service';
import type { FlowState } from '../../store';

const CAR = 1;

const oneWayRides: Record<number, string | undefined> = {
  1: routes.DRIVING_A2B,
  2: routes.DRIVING_MOPED,
  3: routes.DRIVING_SCOOTER,
  4: routes.DRIVING_BICYCLE,
  5: routes.DRIVING_EBIKE,
  6: routes.DRIVING_WIND,
  7: routes.DRIVING_MOPED,
  8: routes.DRIVING_MOPED,
  9: routes.DRIVING_MOPED,
};

/**
 * Hands the ride over to its screen. With a PIN, or told to use Bluetooth, that screen opens the doors. The type and
 * the project stand in for those of a trip that isn't known yet.
 */
export function navigateToDrivingScreen(
  trip?: Pick<FlowState, 'vType' | 'projectId'> | null,
  projectId: number | null = null,
  vType: number | null = null,
  shouldUseBle = false,
  pinCode: string | false = false,
) {
  const type = trip?.vType ?? vType;
  const isOneWay = (trip?.projectId ?? projectId) === A2B_FLOW_ID;
  const route = type === CAR && !isOneWay ? routes.DRIVING_A2A : oneWayRides[type ?? 0];
  if (route) Actions.navigateTo(route, { shouldUseBle, isBleUseScreen: shouldUseBle, pinCode });
}
