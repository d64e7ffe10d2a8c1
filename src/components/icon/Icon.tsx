import { StyleSheet, View } from 'react-native';

import { SvgIcon, type SvgIconProps } from './SvgIcon';

export interface IconProps extends Omit<SvgIconProps, 'svgs'> {
  svgs?: SvgIconProps['svgs'];
}

/** A named icon in a box of its own; without a table or a name the box stays empty. */
export function Icon({
  name,
  svgs,
  fill = '#9b9b9b',
  width = 23,
  height = 27,
  viewBox,
  dPaths,
  svgType,
  colors,
  style,
}: IconProps) {
  if (!name || !svgs) return null;
  return (
    <View style={[styles.box, style]}>
      <SvgIcon {...{ name, svgs, fill, width, height, viewBox, dPaths, svgType, colors }} fillRule="evenodd" />
    </View>
  );
}

const styles = StyleSheet.create({ box: { justifyContent: 'space-around' } });
