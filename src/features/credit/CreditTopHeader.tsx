import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton, TavroText, useLanguage, useTexts } from '../../components';
import { conf, isCity } from '../../core/editions';
import { onPrimary } from '../../core/ink';
import { androidFlexDirection, isRtl } from '../../core/rtl';
import { generalIcons } from '../../icons';
import { Actions, goBackMenu } from '../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../store';

interface CreditTopHeaderProps {
  /** White, and without buttons but the way back. The page of vouchers has it so. */
  isInvert?: boolean;
  onPress?: () => void;
}

/** Shows the customer's whole credit in one figure. */
export function CreditTopHeader({ isInvert = false, onPress }: CreditTopHeaderProps) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const { top } = useSafeAreaInsets();
  const symbol = useAppSelector(({ admin }) => admin.settings?.currency?.symbol ?? '');
  const total = useAppSelector(({ creditReducer }) => creditReducer.creditTotal);
  const isWhite = isInvert && !isCity;
  const color = isWhite ? conf.colors.textColor : onPrimary;

  return (
    <View
      style={[
        styles.bar,
        {
          flexDirection: androidFlexDirection(language),
          paddingTop: top + 12,
          backgroundColor: isWhite ? 'white' : conf.colors.primary,
        },
      ]}
    >
      <IconButton
        name="back"
        xml={generalIcons.backIcon(color)}
        onPress={() => (isInvert ? Actions.creditHome() : dispatch(goBackMenu()))}
        style={[styles.back, isRtl(language) && styles.mirrored]}
      />
      <TouchableOpacity
        accessibilityRole={isInvert ? undefined : 'button'}
        disabled={isInvert}
        onPress={onPress}
        style={styles.middle}
      >
        <TavroText fontWeight="bold" style={[styles.total, { color }]}>
          {`${symbol}${total >= 0 ? total : '0.00'}`}
        </TavroText>
        <TavroText style={[styles.below, !isInvert && styles.link, { color }]}>
          {isInvert ? text('v2_credit_my_credit') : text('credit_see_details_v2')}
        </TavroText>
      </TouchableOpacity>
      <View style={styles.back} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingHorizontal: 12, paddingBottom: 20 },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  mirrored: { transform: [{ scaleX: -1 }] },
  middle: { flex: 1, alignItems: 'center', gap: 4 },
  total: { fontSize: 34, lineHeight: 44, writingDirection: 'ltr' },
  below: { fontSize: 14 },
  link: { textDecorationLine: 'underline' },
});
