import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { isRtl } from '../../core/rtl';
import { generalIcons } from '../../icons';
import { SvgMarkup } from '../icon/SvgMarkup';
import { TavroText } from '../TavroText';
import { useLanguage } from '../text/useLanguage';
import { useSide } from '../text/useSide';

interface LinkRowProps {
  text: string;
  onPress: () => void;
  /** Stands before the text: an icon, a dot. */
  children?: ReactNode;
}

/** A row that leads to another page. */
export function LinkRow({ text, onPress, children }: LinkRowProps) {
  const rtl = isRtl(useLanguage());
  const side = useSide();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text}
      onPress={onPress}
      style={[styles.row, { flexDirection: rtl ? 'row-reverse' : 'row' }]}
    >
      {children}
      <TavroText style={[styles.text, side]}>{text}</TavroText>
      <View>
        <SvgMarkup xml={rtl ? generalIcons.leftArrow() : generalIcons.rightArrow()} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, alignItems: 'center', gap: 12 },
  text: { flex: 1, fontSize: 16 },
});
