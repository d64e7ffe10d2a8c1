/** Browsers can't run animations outside the script. */
export const NATIVE_DRIVER = false;
