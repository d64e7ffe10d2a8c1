import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage, useTexts } from '../../components';
import { conf, isCity } from '../../core/editions';
import { androidFlexDirection, isRtl } from '../../core/rtl';
import type { Language } from '../../core/texts';
import { Actions } from '../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../store';
import { saveRegistrationSourcePage } from '../registration/onboardingFields';
import { bannerBox } from './bannerBox';
import { joinPicture } from './pictures';

const HEIGHT = 140;
const HEIGHT_WITHOUT_PICTURE = 80;
/** The width of the picture with its margins. */
const PICTURE_WIDTH = 359;

/** The two words in the picture, by language. The city edition has none in Spanish, and then no picture. */
const words: Record<string, [string, string] | undefined> = {
  en: ['Join in minutes', 'and drive off today'],
  he: ['מצטרפים בכמה דקות', 'ונוסעים כבר היום'],
  es: isCity ? undefined : ['Únete en minutos', 'y conduce hoy mismo'],
} satisfies Record<Language, [string, string] | undefined>;

/** Invites a guest to register or to sign in. */
export function JoinAndLoginBanner() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage() ?? 'en';
  const isRightToLeft = isRtl(language);
  const isJoiningOffered = useAppSelector(({ admin }) => admin.settings?.regFlag ?? true);
  const [title, subtitle] = words[language] ?? [];
  const scale = Math.min(useWindowDimensions().width / PICTURE_WIDTH, 1);

  return (
    <View style={[bannerBox, { height: isJoiningOffered ? HEIGHT : HEIGHT_WITHOUT_PICTURE }]}>
      {isJoiningOffered && title && (
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => dispatch(saveRegistrationSourcePage('HomeScreen', true))}
          style={{ transform: [{ scale }] }}
        >
          <SvgMarkup xml={joinPicture(isRightToLeft)} />
          <View style={[styles.words, isRightToLeft ? styles.right : styles.left]}>
            <TavroText fontWeight="bold" style={styles.title}>
              {title}
            </TavroText>
            <TavroText style={styles.subtitle}>{subtitle}</TavroText>
          </View>
        </TouchableOpacity>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => Actions.newLogin()}
        style={[styles.login, { flexDirection: androidFlexDirection(language) }]}
      >
        <TavroText style={styles.small}>{text('join_login_banner_have_account')}</TavroText>
        <TavroText style={[styles.small, styles.link]}>{text('join_login_banner_login')}</TavroText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  words: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  left: { left: 16, alignItems: 'flex-start' },
  right: { right: 16, alignItems: 'flex-end' },
  title: { fontSize: 16, lineHeight: 22, color: conf.colors.textColor },
  subtitle: { fontSize: 13, lineHeight: 18, color: conf.colors.textColor },
  login: { height: 44, alignItems: 'center', justifyContent: 'center', gap: 6, alignSelf: 'stretch' },
  small: { fontSize: 13, color: conf.colors.textColor },
  link: { color: '#2257ff', textDecorationLine: 'underline' },
});
