import { A2B_FLOW_ID, VehicleType } from '../../core/operatorNumbers';
import { oneWayKinds } from '../../data';
import { DRIVING_A2A } from '../../navigation/routes';
import { Actions } from '../../navigation/service';
import type { FlowState } from '../../store';

type Trip = Pick<FlowState, 'vType' | 'projectId'> & Partial<Pick<FlowState, 'reservationId'>>;

/** The route of the ride's own screen. */
export const drivingRoute = ({ vType, projectId }: Partial<Trip>) =>
  vType === VehicleType.car && projectId !== A2B_FLOW_ID ? DRIVING_A2A : oneWayKinds[vType ?? 0]?.driving;

/**
 * Opens the ride's own screen. With a PIN, or with `shouldUseBle`, that screen opens the doors. The last two parameters
 * replace the type and the project of a trip that isn't known yet.
 */
export function navigateToDrivingScreen(
  trip?: Trip | null,
  projectId: number | null = null,
  vType: number | null = null,
  shouldUseBle = false,
  pinCode: string | false = false,
) {
  const route = drivingRoute({
    vType: trip?.vType ?? vType ?? undefined,
    projectId: trip?.projectId ?? projectId ?? undefined,
  });
  const { reservationId } = trip ?? {};
  if (route) Actions.navigateTo(route, { shouldUseBle, isBleUseScreen: shouldUseBle, pinCode, reservationId });
}
