import { A2B_FLOW_ID } from '../../core/operatorNumbers';
import { oneOfSeveral, oneWayKinds } from '../../data';
import { Actions } from '../../navigation/service';
import type { FlowState } from '../../store';

/** Opens the page that ends a ride. */
export function navigateToEndRideScreen(ride: Pick<FlowState, 'vType' | 'projectId' | 'reservationId'>) {
  const { vType, projectId, reservationId } = ride;
  const route = projectId === A2B_FLOW_ID ? oneWayKinds[vType]?.ending : 'endRideA2ACars';
  if (route) Actions.navigateTo(route, oneOfSeveral(reservationId));
}
