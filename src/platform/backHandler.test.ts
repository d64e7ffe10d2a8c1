import { DeviceEventEmitter } from 'react-native';

import { onBack } from './backHandler';

jest.unmock('./backHandler');
jest.mock('react-native/Libraries/Utilities/BackHandler', () =>
  jest.requireActual('react-native/Libraries/Utilities/BackHandler.android'),
);

it('still asks a page for which another one, now closed, had the same answer', () => {
  const stay = jest.fn(() => true);
  const close = onBack(stay);
  onBack(stay);
  close();
  DeviceEventEmitter.emit('hardwareBackPress');
  expect(stay).toHaveBeenCalledTimes(1);
});
