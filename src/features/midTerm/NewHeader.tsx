import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton, TavroText } from '../../components';
import { rentalBlue } from '../../core/ink';
import { legacyIcons } from '../../icons';
import { Actions } from '../../navigation/service';
import { CreditButton } from '../home/CreditButton';

interface NewHeaderProps {
  title?: string;
  onPress?: () => void;
  displayCredits?: boolean;
  /** Stands at the right end. The credit isn't shown then. */
  renderRight?: ReactNode;
  /** Stands under the bar. */
  extraInfoComponent?: ReactNode;
  customStyle?: StyleProp<ViewStyle>;
  customBackStyle?: StyleProp<ViewStyle>;
  customTitleStyle?: StyleProp<TextStyle>;
  customExtraInfoStyle?: StyleProp<ViewStyle>;
}

/** The blue header of the rental pages. */
export function NewHeader({
  title = '',
  onPress = () => Actions.pop(),
  displayCredits = false,
  renderRight,
  extraInfoComponent,
  ...look
}: NewHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <LinearGradient
      colors={rentalBlue}
      style={[styles.header, { paddingTop: top + 12 }, !!extraInfoComponent && styles.tall, look.customStyle]}
    >
      <View style={styles.bar}>
        <IconButton
          name="back"
          xml={legacyIcons.arrowLeft('#ffffff')}
          onPress={onPress}
          style={[styles.side, look.customBackStyle]}
        />
        <TavroText
          accessibilityRole="header"
          fontWeight="600"
          numberOfLines={2}
          style={[styles.title, look.customTitleStyle]}
        >
          {title}
        </TavroText>
        <View style={[styles.side, styles.end]}>{displayCredits ? <CreditButton color="#ffffff" /> : renderRight}</View>
      </View>
      {extraInfoComponent && <View style={[styles.extra, look.customExtraInfoStyle]}>{extraInfoComponent}</View>}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 1, minHeight: 90, paddingBottom: 12, paddingHorizontal: 16 },
  tall: { minHeight: 160, borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  bar: { flexDirection: 'row', alignItems: 'center' },
  side: { width: 72, height: 44, justifyContent: 'center' },
  end: { alignItems: 'flex-end' },
  title: { flex: 1, fontSize: 16, color: 'white', textAlign: 'center' },
  extra: { width: '80%', alignSelf: 'center', marginTop: 4 },
});
