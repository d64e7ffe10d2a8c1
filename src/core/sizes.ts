import { Dimensions } from 'react-native';

const DESIGN_WIDTH = 375;
const { width, height } = Dimensions.get('window');

/** A size from the 375-wide design, scaled to this phone. */
export const calcSizeFixed = (size: number) => (width / DESIGN_WIDTH) * size;

type Percentage = number | string;

/** Percentage ("2.5%" or 2.5) of the window's width. */
export const wp = (percentage: Percentage) => (width * parseFloat(String(percentage))) / 100;

/** Percentage of the window's height. */
export const hp = (percentage: Percentage) => (height * parseFloat(String(percentage))) / 100;

export function deviceSize(screenHeight: number) {
  if (screenHeight < 700) return 'small';
  return screenHeight < 820 ? 'medium' : 'large';
}

/** Side of a square that a thumb hits. */
export const TOUCHABLE_SIZE = 42;

export const ANIMATION_DURATION = 450;
export const ANIMATION_DURATION_TOGGLE = 200;
