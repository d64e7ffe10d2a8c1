import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ink } from '../../core/ink';
import { TavroText } from '../TavroText';

interface PieceProps {
  name: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One component with its name over it. */
export const Piece = ({ name, style, children }: PieceProps) => (
  <View style={styles.piece}>
    <TavroText style={styles.name}>{name}</TavroText>
    <View style={style}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  piece: { marginBottom: 22 },
  name: { fontSize: 11, color: ink.quiet, marginBottom: 8, writingDirection: 'ltr' },
});
