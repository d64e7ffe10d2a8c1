import type { ViewStyle } from 'react-native';

/** Keeps a closed menu out of reach; phones see to that by themselves. */
export const closedPanel: ViewStyle = {};
