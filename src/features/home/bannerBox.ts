import type { ViewStyle } from 'react-native';

/** How far a banner reaches under the part above it. */
export const TUCKED = 20;

/** A white box that hangs from the header bar. */
export const bannerBox: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'flex-end',
  marginTop: -TUCKED,
  paddingTop: TUCKED,
  borderBottomLeftRadius: 20,
  borderBottomRightRadius: 20,
  backgroundColor: '#ffffff',
  boxShadow: '0 2px 8px rgba(31, 31, 104, 0.15)',
};
