/** Browsers hide covered screens only when they are detached: else they lie over the current one. */
export const detachInactiveScreens = true;
