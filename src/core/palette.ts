import { conf } from './editions';
import { ink } from './ink';
import type { ByVehicleType } from './operatorNumbers';

const NAVY = '#1f1f68';
const GRAY = '#9b9b9b';
const PINK = '#ff2a7f';
const PURPLE = '#9100e9';
const YELLOW = '#ffc140';
const RED = '#ff4b5a';
const BLUE = '#338bf1';
const ORANGE = '#ff8223';

export interface ConfiguredColors {
  primary1?: string;
  primary2?: string;
}

function firstPalette({ primary1, primary2 }: ConfiguredColors) {
  return {
    primary: conf.colors.textColor,
    secondary: NAVY,
    text: conf.colors.textColor || NAVY,
    a2a: primary1,
    a2b: primary2,
    mobike: ORANGE,
    gray: GRAY,
    error: 'red',
    version: 1,
  };
}

function secondPalette() {
  return {
    primary: conf.colors.primary,
    secondary: RED,
    header: NAVY,
    text: conf.colors.textColor,
    inactive: 'rgba(31, 31, 104, 0.5)',
    subtitle: 'rgba(31, 31, 104, 0.5)',
    inactiveIcon: '#1e1e68',
    subtitleHex: '#1e1e68',
    button: NAVY,
    link: ink.link,
    kickscooter: YELLOW,
    bike: BLUE,
    moped: PURPLE,
    a2b: PINK,
    a2a: PINK,
    gray: GRAY,
    darkBlue: '#0d0d38',
    white: 'white',
    error: RED,
    version: 1,
  };
}

// Both palettes are empty until the remote configuration has been applied.
let first = {} as ReturnType<typeof firstPalette>;
let second = {} as ReturnType<typeof secondPalette>;

export const colors = () => first;
export const colorsV2 = () => second;

export function setColors(configured: ConfiguredColors = {}) {
  first = firstPalette(configured);
}

/** Is called like `setColors`, but ignores the configured colours: this palette depends on the edition alone. */
export function setColorsV2(_configured?: ConfiguredColors) {
  second = secondPalette();
}

/** Colour by the server's vehicle type number. */
export const colorsByVType: ByVehicleType<string> = {
  0: PINK,
  1: PINK,
  2: PURPLE,
  3: YELLOW,
  4: ORANGE,
  5: BLUE,
  6: YELLOW,
  7: PURPLE,
  8: PURPLE,
  9: PURPLE,
};

export const INACTIVE_COLOR = '#1f1f6899';

/** Adds an opacity from 0 to 1 to a colour such as "#1f1f68". */
export function addAlpha(color: string, opacity = 1) {
  const byte = Math.round(Math.min(Math.max(opacity, 0), 1) * 255);
  return color + byte.toString(16).toUpperCase().padStart(2, '0');
}
