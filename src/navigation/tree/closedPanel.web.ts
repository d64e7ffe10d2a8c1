import type { ViewStyle } from 'react-native';

/** Keeps the buttons of a closed menu out of the tab order, once it has slid out. */
export const closedPanel = {
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDuration: '300ms',
} as ViewStyle;
