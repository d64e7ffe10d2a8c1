import 'react-native-gesture-handler/jestSetup';

import * as script from './src/platform/scripted';
import { forgetLanguages } from './src/platform/scripted/engine';
import { services } from './src/platform/scripted/services';

forgetLanguages();

// All tests share one scripted phone. It stays the same when a test loads the app's files anew.
const modules: Record<string, object> = { ...services, scripted: script };

for (const [name, service] of Object.entries(modules)) {
  if (!('__esModule' in service)) Object.defineProperty(service, '__esModule', { value: true });
  jest.doMock(`./src/platform/${name}`, () => service);
}

// Of which release the toolkit is. Its own stand-in says 1000.0, and libraries then take roads that phones never see.
const toolkit = jest.requireActual('react-native/Libraries/Core/ReactNativeVersion');
const { default: native } = jest.requireMock('react-native/Libraries/BatchedBridge/NativeModules');
native.PlatformConstants.getConstants = () => ({ reactNativeVersion: toolkit.version });

// Kits that need a phone below them.
jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-keyboard-controller', () => jest.requireActual('react-native-keyboard-controller/jest'));
