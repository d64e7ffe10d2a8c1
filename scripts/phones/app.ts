import { registerCustomSerializable } from 'react-native-worklets';

import '../../index';
import { openScene } from '../../src/app/openScene';
import { currentScene } from '../../src/navigation/service/container';

/** Starts the phones' app as it ships, with two functions that can be called from outside. */
Object.assign(globalThis, { openScene, currentScene });
export { currentScene, openScene };

// The thread for animations isn't played here, so values that can't be copied to it don't matter.
registerCustomSerializable({
  name: 'anything',
  determine: (value): value is object => !!value,
  pack: () => ({}),
  unpack: () => ({}),
});
