import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { TavroText } from '../TavroText';
import type { FontWeight } from '../text/fontFamily';
import { SPACE } from './framed';

interface TitleProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  titleFontWeight?: FontWeight;
  withTrailingSpaces?: boolean;
}

/** A bold line. It stands at the left in every language unless its caller's style moves it. */
export const Title = ({
  children,
  style,
  textStyle,
  numberOfLines,
  titleFontWeight = 700,
  withTrailingSpaces = true,
}: TitleProps) => (
  <View style={[styles.line, style]}>
    <TavroText fontWeight={titleFontWeight} numberOfLines={numberOfLines || 1} style={[styles.text, textStyle]}>
      {withTrailingSpaces && SPACE}
      {children}
    </TavroText>
  </View>
);

const styles = StyleSheet.create({
  line: { maxWidth: '100%' },
  text: { fontSize: 17, letterSpacing: -0.36, textAlign: 'left', writingDirection: 'auto' },
});
