import { memo, useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { withOwnIds } from '../../icons';

interface SvgMarkupProps {
  xml: string;
  style?: StyleProp<ViewStyle>;
}

/** Draws a complete SVG text, at the size written in it: `<SvgMarkup xml={svgIcons.xBtn('#ffffff')} />`. */
export const SvgMarkup = memo(function SvgMarkup({ xml, style }: SvgMarkupProps) {
  const id = useId();
  return <SvgXml xml={withOwnIds(xml, id)} override={style ? { style } : {}} />;
});
