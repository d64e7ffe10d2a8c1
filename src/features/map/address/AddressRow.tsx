import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { TavroText } from '../../../components';
import { ink } from '../../../core/ink';

export interface AddressRowProps {
  title?: string;
  subtitle?: string;
  isRtl?: boolean;
  rowStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
}

interface Props extends AddressRowProps {
  before?: ReactNode;
  after?: ReactNode;
  onPress: () => void;
}

/** A row of two lines to tap, with room for an icon on each side. */
export function AddressRow({ title, subtitle, isRtl = false, rowStyle, titleStyle, subtitleStyle, ...rest }: Props) {
  const side: TextStyle = { textAlign: isRtl ? 'right' : 'left' };
  return (
    <TouchableOpacity accessibilityRole="button" onPress={rest.onPress} style={[styles.row, rowStyle]}>
      {rest.before}
      <View style={styles.lines}>
        <TavroText numberOfLines={1} style={[styles.title, side, titleStyle]}>
          {title}
        </TavroText>
        {!!subtitle && (
          <TavroText numberOfLines={1} style={[styles.subtitle, side, subtitleStyle]}>
            {subtitle}
          </TavroText>
        )}
      </View>
      {rest.after}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: 6, paddingHorizontal: 12 },
  lines: { flex: 1, marginHorizontal: 8 },
  title: { fontSize: 14, color: '#1f1f68' },
  subtitle: { fontSize: 12, color: ink.quiet },
});
