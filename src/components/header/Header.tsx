import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { conf } from '../../core/editions';
import { legacyIcons } from '../../icons';
import { pop } from '../../navigation/service';
import { IconButton } from '../buttons/IconButton';
import { TavroText } from '../TavroText';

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
  onPress = pop,
  renderRight,
  customStyle,
  customBackStyle,
  customTitleStyle,
}: HeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }, customStyle]}>
      <IconButton
        name="back"
        xml={legacyIcons.arrowLeft(conf.colors.textColor)}
        onPress={() => onPress()}
        style={[styles.back, customBackStyle]}
      />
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
