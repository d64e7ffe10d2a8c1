import { useEffect, useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import {
  Choice,
  HorizontalDivider,
  LinkRow,
  Loader,
  SceneHeader,
  SvgIcon,
  SvgMarkup,
  TavroText,
  useLanguage,
  useSide,
  useTexts,
} from '../../../components';
import { conf, isCity } from '../../../core/editions';
import { RegionId } from '../../../core/operatorNumbers';
import { colorsV2 } from '../../../core/palette';
import { isRtl } from '../../../core/rtl';
import { appIcons, legacyIcons } from '../../../icons';
import { backActions } from '../../../navigation/tree/backActions';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import type { OfferedLanguage } from '../../start/adminApi';
import { getUpdatedUserData, toggleChange } from '../advertising';
import { openFavoritesScreen } from '../favourites';
import { saveLanguage, settingsLanguageSelected } from '../language';
import { useOffered } from '../useOffered';

interface SettingsParams {
  languages?: OfferedLanguage[];
  selectedLang?: string;
  gotFromMenu?: boolean;
}

/** After several quick taps only the last state is sent, when so many milliseconds have passed. */
const UNTIL_SENT = 500;

const edition = isCity ? 'Qrl' : 'Europe';

const SettingIcon = ({ name }: { name: string }) => (
  <SvgIcon
    name={`${name}${edition}`}
    svgs={appIcons}
    width={20}
    height={20}
    fill={colorsV2().primary}
    colors={{ colorA: colorsV2().text, colorB: colorsV2().text }}
  />
);

/** Lets the customer choose the app's language, and which messages to get. */
export default function Settings({ params = {} }: { params?: SettingsParams }) {
  const languages = useOffered(params.languages);
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const rtl = isRtl(language);
  const side = useSide();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isSignedIn = useAppSelector(({ db }) => !!db.user);
  const isOstrel = useAppSelector(({ db }) => db.user?.settings?.regions?.[0] === RegionId.ostrel);
  const hasFavorites = useAppSelector(({ admin }) => !!admin.settings?.favoriteFlag);
  const { isLoading, mailNotificationAdvertisement: hearsNews } = useAppSelector(({ settings }) => settings);
  // A tap right before the customer leaves is sent too.
  const toggle = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(
      () => dispatch(toggleChange(!getState().settings.mailNotificationAdvertisement)),
      UNTIL_SENT,
    );
  };
  const row = { flexDirection: rtl ? 'row-reverse' : 'row' } as const;

  useEffect(() => {
    const { user } = getState().db;
    if (!user) return;
    // Until the server has answered, the setting is read from the customer's record.
    const known = user.notification?.mailNotificationAdvertisement;
    if (known !== undefined) dispatch({ type: 'update_ad_value', payload: known });
    dispatch(getUpdatedUserData());
  }, [dispatch]);

  const choose = (index: number) => {
    const { key } = languages[index];
    if (key === language) return;
    dispatch(settingsLanguageSelected(key));
    dispatch(saveLanguage(key));
  };

  return (
    <>
      <SceneHeader title="menu_settings" onPress={() => backActions.menu(params)} />
      <View style={styles.content}>
        {languages.length > 1 && !isOstrel && (
          <>
            <View style={[styles.row, row]}>
              <SettingIcon name="languegs" />
              <TavroText style={[styles.text, side]}>{text('settings_language')}</TavroText>
            </View>
            <View style={styles.choice}>
              <Choice
                name={text('settings_language')}
                options={languages.map(({ value }) => value)}
                index={languages.findIndex(({ key }) => key === language)}
                onSelect={choose}
                borderColor={conf.colors.button}
              />
            </View>
          </>
        )}
        {isSignedIn && hasFavorites && (
          <LinkRow text={text('settings_favorite')} onPress={() => dispatch(openFavoritesScreen())}>
            <SettingIcon name="favorite" />
          </LinkRow>
        )}
        {isSignedIn && (
          <>
            <HorizontalDivider />
            <TouchableOpacity
              accessibilityRole="checkbox"
              accessibilityLabel={text('advertisement_toggle_text')}
              aria-checked={!!hearsNews}
              onPress={toggle}
              style={[styles.row, row]}
            >
              <SvgMarkup xml={hearsNews ? legacyIcons.checkbox() : legacyIcons.uncheckbox()} />
              <TavroText style={[styles.text, side]}>{text('advertisement_toggle_text')}</TavroText>
            </TouchableOpacity>
          </>
        )}
      </View>
      <Loader visible={isLoading} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 24, gap: 8 },
  row: { minHeight: 56, alignItems: 'center', gap: 12 },
  text: { flex: 1, fontSize: 16 },
  choice: { marginBottom: 16 },
});
