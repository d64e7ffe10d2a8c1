import type { BackListener } from './backHandler';

/**
 * The browser's back button plays the phone's. Each press uses up one entry of the page's history, and browsers skip
 * entries that were added without a touch: so every touch fills up a small supply of entries.
 */
const SUPPLY = 3;

const listeners: BackListener[] = [];
let entries = 0;

addEventListener(
  'pointerdown',
  () => {
    for (; entries < SUPPLY; entries += 1) history.pushState(history.state, '', location.href);
  },
  true,
);

addEventListener('popstate', () => {
  entries = Math.max(0, entries - 1);
  [...listeners].reverse().some((listener) => listener());
});

export function onBack(listener: BackListener) {
  // A function of its own, since two places may pass the same listener.
  const own: BackListener = () => listener();
  listeners.push(own);
  return () => {
    if (listeners.includes(own)) listeners.splice(listeners.indexOf(own), 1);
  };
}

/** A page can't close itself. */
export const exitApp = () => {};
