import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTexts } from '../../components';
import { TavroText } from '../../components/TavroText';
import { colorsV2 } from '../../core/palette';
import { useAppDispatch, useAppSelector } from '../../store';
import { signUpPress } from './signUpPress';

const LINK = '#338bf1';

/** Leads those without an account into registration, where the operator offers one. */
export function SignUpLink({ style }: { style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isOffered = useAppSelector((state) => state.admin.settings?.regFlag ?? true);
  if (!isOffered) return null;
  return (
    <View style={[styles.box, style]}>
      <TavroText style={[styles.text, { color: colorsV2().button }]}>{text('main_login_no_account')}</TavroText>
      <TouchableOpacity accessibilityRole="button" onPress={() => dispatch(signUpPress())} style={styles.link}>
        <TavroText fontWeight={600} style={[styles.text, styles.linkText]}>
          {text('main_login_signup')}
        </TavroText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 15, textAlign: 'center' },
  link: { minWidth: 64, minHeight: 44, paddingHorizontal: 6, justifyContent: 'center' },
  linkText: { color: LINK, textDecorationLine: 'underline' },
});
