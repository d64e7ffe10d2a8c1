import { openScene, type Scene } from './openScene';

/** Lets whoever looks at the app from outside the page open any route, in any state. */
addEventListener('openroute', (event) => openScene((event as CustomEvent<Scene>).detail));
