import { screen } from '@testing-library/react-native';

import { draw } from '../../components/testing';
import { scriptedApp } from '../../data/scripted/app';
import { dispatch } from '../../store';
import { changeSmartCard } from './actions';
import ScStepTwo from './screens/ScStepTwo';

const app = scriptedApp();

it('keeps a typed code for its ride, and shows none in the next car', () => {
  app.configure();
  const visit = (reservationId: number) => draw(<ScStepTwo params={{ reservationId }} />, app).unmount;
  visit(1)();
  dispatch(changeSmartCard('CAR00001'));
  const leave = visit(1);
  expect(screen.queryByDisplayValue('CAR00001')).not.toBeNull();
  leave();
  visit(2);
  expect(screen.queryByDisplayValue('CAR00001')).toBeNull();
});
