const PINK = '#ff2a7f';
const PURPLE = '#9100e9';
const YELLOW = '#ffc140';
const BLUE = '#338BF1';

type Colors = Readonly<Record<number, string | undefined>>;

/** Colours by vehicle type number. The tables differ on purpose: each has only the types that are looked up in it. */
export const colorByVtype: Colors = { 0: PINK, 1: PINK, 2: PURPLE, 3: YELLOW, 4: BLUE, 5: PINK, 6: YELLOW };
export const parkingColorsEurope: Colors = { 1: PINK, 4: BLUE, 5: PINK, 6: YELLOW };
export const polygonColorEurope: Colors = { 1: PINK, 2: PURPLE, 3: YELLOW };
