import { A2B_FLOW_ID, VehicleType } from '../../core/operatorNumbers';
import { oneWayKinds } from '../../data';
import { DRIVING_A2A } from '../../navigation/routes';
import { Actions } from '../../navigation/service';
import type { FlowState } from '../../store';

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
  const route = type === VehicleType.car && !isOneWay ? DRIVING_A2A : oneWayKinds[type ?? 0]?.driving;
  if (route) Actions.navigateTo(route, { shouldUseBle, isBleUseScreen: shouldUseBle, pinCode });
}
