/** Covered screens stay in the window: on Android a map that comes back would begin anew, with empty ground. */
export const detachInactiveScreens = false;
