/** A browser has only the script's own driver. */
export const NATIVE_DRIVER = false;
