import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { texts } from '../../../sandbox/texts';
import { draw } from '../../components/testing';
import { setColorsV2 } from '../../core/palette';
import { scriptedApp, until } from '../../data/scripted/app';
import { navigationRef } from '../../navigation/service';
import { given } from '../../platform/kit';
import { scripted } from '../../platform/scripted';
import ScanVehicle from './screens/ScanVehicle';

const { Navigator, Screen } = createStackNavigator();
const StandIn = () => null;

const app = scriptedApp({ navigates: true });
beforeEach(() => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  setColorsV2();
});

function open(route: 'unlockVehicle' | 'reserveVehicleWithQr') {
  app.configure();
  draw(
    <NavigationContainer ref={navigationRef}>
      <Navigator initialRouteName={route}>
        <Screen name={route} component={ScanVehicle} />
        <Screen name="reserveVehicleWithNumber" component={StandIn} />
      </Navigator>
    </NavigationContainer>,
    { store: app.store },
  );
}

const press = async (key: keyof typeof texts.en) => fireEvent.press(await screen.findByText(texts.en[key]));

it('leaves a way to whoever refuses the camera', async () => {
  scripted.permissions['android.permission.CAMERA'] = 'blocked';
  open('reserveVehicleWithQr');
  await press('go_to_settings');
  expect(scripted.opened).toEqual(['settings']);
  await press('scan_bike_qr_insert_code_v2');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('reserveVehicleWithNumber'));
});

it('asks once for a code that stays in view, and goes on after its popup', async () => {
  await app.enter(app.maya);
  open('unlockVehicle');
  await screen.findByText(texts.en.scan_bike_qr_header_title_v2);
  const asked = () => app.count('GetInfo');
  await until(() => {
    scripted.showCode('https://example.com/?v=nowhere');
    return app.store.getState().unlockVehicle.displaySubmitQrPopup;
  });
  expect(asked()).toBe(1);
  expect(given.filter(({ what }) => what === 'click_btn').length).toBeGreaterThan(1);
  await press('approve_qr_code_popup');
  await until(() => {
    scripted.showCode('https://example.com/?v=nowhere');
    return asked() > 1;
  });
});
