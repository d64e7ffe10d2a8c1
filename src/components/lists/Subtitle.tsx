import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { ink } from '../../core/ink';
import { TavroText } from '../TavroText';
import { Badge, type BadgeProps } from './Badge';
import { isEurope } from './editionSwitch';

export interface CancelMarker extends Omit<BadgeProps, 'text'> {
  /** The text of a mark such as "cancelled". Without it there is no mark. */
  isCancel?: string | null;
  isCancelStyle?: ViewStyle & TextStyle;
  isBadge?: boolean;
}

export interface SubtitleProps extends CancelMarker {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

/** A grey line, with a mark before it where something was cancelled. */
export const Subtitle = ({
  children,
  style,
  textStyle,
  numberOfLines,
  isCancel,
  isCancelStyle,
  isBadge = false,
  ...badge
}: SubtitleProps) => (
  <View style={[styles.line, isCancel ? styles.marked : undefined, style, isCancelStyle]}>
    {isCancel && isBadge && isEurope() ? <Badge text={isCancel} {...badge} /> : null}
    {isCancel && !(isBadge && isEurope()) ? (
      <View style={[styles.marker, isCancelStyle]}>
        <TavroText style={[styles.markerText, isCancelStyle]}>{isCancel}</TavroText>
        <TavroText> |</TavroText>
      </View>
    ) : null}
    <TavroText
      numberOfLines={numberOfLines || 1}
      style={[styles.text, textStyle, { width: isCancel ? '79%' : '100%' }]}
    >
      {children}
    </TavroText>
  </View>
);

const grey = { fontSize: 13, letterSpacing: -0.26, color: ink.quiet, textAlign: 'left' } as const;

const styles = StyleSheet.create({
  line: { maxWidth: '100%' },
  marked: { flexDirection: 'row', alignItems: 'center' },
  marker: { flexDirection: 'row', paddingTop: 3 },
  markerText: grey,
  text: { ...grey, writingDirection: 'auto', paddingTop: 3 },
});
