const LOW_WINDOW = 700;

/** Small phones get smaller cards. */
export const isLow = (height: number) => height < LOW_WINDOW;
