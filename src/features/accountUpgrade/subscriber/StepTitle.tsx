import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton, TavroText, useLanguage, useSide } from '../../../components';
import { androidFlexDirection } from '../../../core/rtl';
import { legacyIcons } from '../../../icons';

interface StepTitleProps {
  children: string;
  /** What the cross does. Without it there is none. */
  onClose?: () => void;
}

/** The title of a page that can be closed. */
export function StepTitle({ children, onClose }: StepTitleProps) {
  const { top } = useSafeAreaInsets();
  const side = useSide();
  return (
    <View style={[styles.row, { paddingTop: top + 8, flexDirection: androidFlexDirection(useLanguage()) }]}>
      <TavroText fontWeight={700} accessibilityRole="header" style={[styles.title, side]}>
        {children}
      </TavroText>
      {onClose && <IconButton name="close" xml={legacyIcons.closeX()} onPress={onClose} style={styles.cross} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 64, alignItems: 'center', paddingHorizontal: 24 },
  title: { flex: 1, fontSize: 20, lineHeight: 28 },
  cross: { padding: 16, margin: -16 },
});
