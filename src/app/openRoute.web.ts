import { openScene, type Scene } from './openScene';

/** Lets a test or a script outside the page open any route, in any state. */
addEventListener('openroute', (event) => openScene((event as CustomEvent<Scene>).detail));
