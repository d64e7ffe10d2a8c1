/** Lets the phone itself run an animation of transforms and opacity. */
export const NATIVE_DRIVER = true;
