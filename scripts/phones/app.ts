import { registerCustomSerializable } from 'react-native-worklets';

import '../../index';
import { openScene } from '../../src/app/openScene';
import { currentScene } from '../../src/navigation/service/container';

/** The phones' app as it ships, and a way into it from outside. */
Object.assign(globalThis, { openScene, currentScene });
export { currentScene, openScene };

// Nobody plays the thread that moves things, so what can't be copied for it isn't missed.
registerCustomSerializable({
  name: 'anything',
  determine: (value): value is object => !!value,
  pack: () => ({}),
  unpack: () => ({}),
});
