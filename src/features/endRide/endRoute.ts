import { A2B_FLOW_ID } from '../../core/operatorNumbers';
import { oneWayKinds } from '../../data';
import { Actions } from '../../navigation/service';
import type { FlowState } from '../../store';

type Ride = Pick<FlowState, 'vType' | 'projectId' | 'reservationId'>;

/** Opens the page that ends a ride. */
export function navigateToEndRideScreen({ vType, projectId, reservationId }: Ride) {
  const oneWay = oneWayKinds[vType]?.ending;
  if (projectId !== A2B_FLOW_ID) Actions.endRideA2ACars({ reservationId });
  else if (oneWay) Actions.navigateTo(oneWay);
}
