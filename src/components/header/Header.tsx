import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { conf } from '../../core/editions';
import { legacyIcons } from '../../icons';
import { pop } from '../../navigation/service';
import { SvgMarkup } from '../icon/SvgMarkup';
import { TavroText } from '../TavroText';
import { useLabels } from '../text/labels';

interface HeaderProps {
  title?: string;
  /** What the arrow does. Without this it leads one page back. */
  onPress?: () => void;
  renderRight?: () => ReactNode;
  customStyle?: StyleProp<ViewStyle>;
  customBackStyle?: StyleProp<ViewStyle>;
  customTitleStyle?: StyleProp<TextStyle>;
}

/** A bar that a page draws by itself. Its arrow points left in every language. */
export function Header({
  title = '',
  onPress,
  renderRight,
  customStyle,
  customBackStyle,
  customTitleStyle,
}: HeaderProps) {
  const label = useLabels();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }, customStyle]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label('back')}
        onPress={() => (onPress ? onPress() : pop())}
        style={[styles.back, customBackStyle]}
      >
        <SvgMarkup xml={legacyIcons.arrowLeft(conf.colors.textColor)} />
      </TouchableOpacity>
      <TavroText accessibilityRole="header" fontWeight={700} numberOfLines={2} style={[styles.title, customTitleStyle]}>
        {title}
      </TavroText>
      <View style={styles.right}>{renderRight?.()}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 64 },
  back: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 16, textAlign: 'center' },
  right: { width: 60, alignItems: 'center' },
});
