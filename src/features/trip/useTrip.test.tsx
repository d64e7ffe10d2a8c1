import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { draw } from '../../components/testing';
import { A2AcalcState, MainStatusEnum } from '../../data';
import { dispatch, TripFlowActionTypes, type FlowState } from '../../store';
import { useLastTrip } from './useTrip';

const { Ready, Active } = MainStatusEnum;
const trip = (reservationId: number, mainStatus: number) => ({ projectId: 1, reservationId, mainStatus }) as FlowState;

function Page() {
  const { trip: now, last } = useLastTrip(A2AcalcState);
  return <Text>{`${last?.reservationId} ${now ? 'goes on' : 'is over'}`}</Text>;
}

it('keeps a page to its own trip while another begins, and once it is over', () => {
  draw(<Page />);
  const set = (...payload: FlowState[]) =>
    act(() => void dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload }));
  set(trip(1, Ready), trip(2, Ready));
  screen.getByText('1 goes on');
  set(trip(1, Ready), trip(2, Active));
  screen.getByText('1 goes on');
  set(trip(2, Active));
  screen.getByText('1 is over');
});
