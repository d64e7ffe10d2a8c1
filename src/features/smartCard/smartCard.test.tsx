import { screen } from '@testing-library/react-native';

import { draw } from '../../components/testing';
import { scriptedApp } from '../../data/scripted/app';
import { dispatch, TripFlowActionTypes } from '../../store';
import { changeSmartCard } from './actions';
import ScStepTwo from './screens/ScStepTwo';

const app = scriptedApp();

it.each([
  ['its page names', (id: number) => id],
  ['runs while a link opens its page', () => undefined],
])('keeps a typed code for the ride that %s, and shows none in the next car', (_, named) => {
  app.configure();
  const visit = (reservationId: number) => {
    dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [{ reservationId }] });
    return draw(<ScStepTwo params={{ reservationId: named(reservationId) }} />, app).unmount;
  };
  visit(1)();
  dispatch(changeSmartCard('CAR00001'));
  const leave = visit(1);
  expect(screen.queryByDisplayValue('CAR00001')).not.toBeNull();
  leave();
  visit(2);
  expect(screen.queryByDisplayValue('CAR00001')).toBeNull();
});
