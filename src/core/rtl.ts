import type { TextStyle, ViewStyle } from 'react-native';

import { platformName } from '../platform/device';

export const IS_IOS = platformName === 'ios';

/**
 * Mirroring by the platform is off: screens lay Hebrew out by hand with these.
 * Each takes the selected language code.
 */
export const isRtl = (language = 'en') => language === 'he';

export const direction = (language?: string): ViewStyle['flexDirection'] =>
  isRtl(language) && !IS_IOS ? 'row-reverse' : 'row';

export const androidFlexDirection = (language?: string): ViewStyle['flexDirection'] =>
  isRtl(language) ? 'row-reverse' : 'row';

export function textAlign(language?: string): TextStyle {
  if (IS_IOS) return isRtl(language) ? { writingDirection: 'rtl' } : {};
  return { textAlign: isRtl(language) ? 'right' : 'left' };
}

export const textAlignBasic = (_language?: string): undefined => undefined;

export function listItemContainerRtlSUpport(
  language?: string,
  extraStyle: ViewStyle = {},
): { style: ViewStyle; containerStyle?: ViewStyle } {
  if (!isRtl(language)) return { style: { alignItems: 'center' } };
  return {
    style: { flexDirection: 'row-reverse', alignItems: 'center', ...extraStyle },
    containerStyle: { alignItems: 'flex-end' },
  };
}
