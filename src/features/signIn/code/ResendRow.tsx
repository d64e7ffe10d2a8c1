import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { TavroText, useTexts } from '../../../components';
import { conf, isCity } from '../../../core/editions';
import { colorsV2 } from '../../../core/palette';

interface ResendRowProps {
  isLoading: boolean;
  rtl: boolean;
  onPress: () => void;
}

export function ResendRow({ isLoading, rtl, onPress }: ResendRowProps) {
  const text = useTexts();
  const color = isCity ? conf.colors.textColor : colorsV2().link;
  return (
    <View style={[styles.row, { flexDirection: rtl ? 'row-reverse' : 'row' }]}>
      <TavroText style={styles.text}>{text('onfido_verify_phone_didnt_get_code')}</TavroText>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={isLoading}
        onPress={onPress}
        style={[styles.link, { opacity: isLoading ? 0.4 : 1 }]}
      >
        <TavroText fontWeight={isCity ? 600 : undefined} style={[styles.text, styles.underlined, { color }]}>
          {text('onfido_verify_phone_resend')}
        </TavroText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 15, textAlign: 'center' },
  link: { minWidth: 64, minHeight: 44, paddingHorizontal: 5, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
});
