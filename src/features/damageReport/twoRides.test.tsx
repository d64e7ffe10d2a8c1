import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';

import { texts } from '../../../sandbox/texts';
import { ROUND_TRIP } from '../../../sandbox/world/vehicles';
import { draw } from '../../components/testing';
import { setColorsV2 } from '../../core/palette';
import { scriptedApp, until } from '../../data/scripted/app';
import DamageReport from './screens/DamageReport';

const app = scriptedApp({ polls: true });

it('is about the car that its customer has just reached, not the one that he has parked', async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  setColorsV2();
  app.configure();
  const booked = { customer: app.maya, vehicle: app.cars(ROUND_TRIP)[0], end: Date.now() + 7_200_000 };
  const reached = app.ride({ ...booked, stage: 'arrived' });
  const parked = app.ride({ customer: app.maya, stage: 'stopOver', paidSince: Date.now() });
  await app.enter(app.maya);
  await until(() => app.store.getState().tavroStateManager.tavroState.length === 2);
  draw(
    <NavigationContainer>
      <DamageReport params={{}} />
    </NavigationContainer>,
    { store: app.store },
  );
  fireEvent.press(await screen.findByText(texts.en.damage_repoert_report_btn));
  await until(() => reached.stage === 'checked');
  expect(parked.stage).toBe('stopOver');
});
