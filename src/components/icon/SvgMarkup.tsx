import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { withOwnIds } from '../../icons';

/** Draws a complete SVG text, at the size written in it: `<SvgMarkup xml={svgIcons.xBtn('#ffffff')} />`. */
export function SvgMarkup({ xml, style }: { xml: string; style?: StyleProp<ViewStyle> }) {
  const id = useId();
  return <SvgXml xml={withOwnIds(xml, id)} override={style ? { style } : {}} />;
}
