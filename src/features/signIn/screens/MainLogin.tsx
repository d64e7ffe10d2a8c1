import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';

import { SvgMarkup, TavroText, useTexts } from '../../../components';
import { conf, isCity } from '../../../core/editions';
import { generalIcons } from '../../../icons';
import { Actions } from '../../../navigation/service';
import { pictures } from '../pictures';
import { SignUpLink } from '../SignUpLink';

const TALL = 820;
const WayIn = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={text} onPress={onPress} style={styles.button}>
    {!isCity && (
      <View style={styles.chevron}>
        <SvgMarkup xml={generalIcons.chveron()} />
      </View>
    )}
    <TavroText numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
      {text}
    </TavroText>
  </TouchableOpacity>
);

/** The first page of a login: by phone, or by e-mail and password. */
export default function MainLogin() {
  const text = useTexts();
  const { height } = useWindowDimensions();

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <SvgMarkup xml={isCity ? pictures.wellcomeQrl : pictures.Welcome} />
      <View style={styles.buttons}>
        <WayIn text={text('main_login_phone_button')} onPress={() => Actions.phoneLogin()} />
        <WayIn text={text('main_login_email_button')} onPress={() => Actions.tavroLogin()} />
      </View>
      <SignUpLink style={{ marginBottom: height > TALL ? 50 : 20 }} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', paddingTop: 40, paddingHorizontal: 24 },
  buttons: { flexGrow: 1, alignSelf: 'stretch', marginTop: 56, gap: 20 },
  button: {
    minHeight: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: conf.colors.button,
    backgroundColor: '#ffffff',
  },
  chevron: { position: 'absolute', left: 18 },
  // Browsers can't shrink the letters. On narrow phones the label gets the room beside the arrow.
  label: {
    minWidth: isCity ? '85%' : '55%',
    maxWidth: isCity ? '85%' : '72%',
    fontSize: 15,
    textAlign: 'center',
    color: conf.colors.textColor,
  },
});
