import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton, SvgMarkup, TavroText, useLanguage, useSide, useTexts, WideButton } from '../../../components';
import { conf } from '../../../core/editions';
import { ink } from '../../../core/ink';
import { androidFlexDirection } from '../../../core/rtl';
import { legacyIcons } from '../../../icons';
import { Actions, pop, reset } from '../../../navigation/service';
import { getState, useAppDispatch } from '../../../store';
import { dialCallCenter } from '../../help/dialCallCenter';
import { navigateToDrivingScreen } from '../../trip/navigateToDrivingScreen';
import { ownTrip } from '../../trip/ownTrip';
import { phonePictures } from '../phonePictures';

interface UnpairParams {
  /** The unit's name in the phone's settings. */
  ble_name?: string;
  reservationId?: number;
  /** Whether the offline screen opened this page. Then it leads back there instead of to the ride. */
  isOffline?: boolean;
}

const color = conf.colors.textColor;

/**
 * Shown when the car's unit has forgotten the phone: explains how to make the phone forget the unit too, so that both
 * can connect again.
 */
export default function ForgetYourDeviceScreen({ params = {} }: { params?: UnpairParams }) {
  const text = useTexts();
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const language = useLanguage();
  const side = useSide();
  const line = [styles.line, { color }, side];

  const tryAgain = () => {
    const trip = ownTrip(getState().tavroStateManager.tavroState, params.reservationId);
    if (params.isOffline) pop();
    else if (trip) navigateToDrivingScreen(trip, null, null, true);
    else reset();
  };

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + 12 }]}>
      <View style={styles.header}>
        <TavroText fontWeight="500" accessibilityRole="header" style={[styles.headerTitle, { color }]}>
          {text('ble_connection_issue')}
        </TavroText>
        <IconButton
          name="close"
          xml={legacyIcons.closeX()}
          onPress={() => Actions.HelpSectionPage({ fromMain: false, trace: null })}
          style={styles.close}
        />
      </View>
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <SvgMarkup xml={phonePictures.devices} />
        <View style={styles.texts}>
          <TavroText fontWeight="semi" style={[line, styles.heading]}>
            {text('sorry_we_ran')}
          </TavroText>
          <TavroText style={[line, styles.lead]}>{text('requires_action')}</TavroText>
          {['unpair_ble', 'ble_unpair_1', 'ble_unpair_2'].map((key) => (
            <TavroText key={key} style={line}>
              {text(key)}
            </TavroText>
          ))}
          <TavroText fontWeight="semi" style={[line, styles.unit]}>
            {params.ble_name}
          </TavroText>
          <View style={[styles.row, { flexDirection: androidFlexDirection(language) }]}>
            <TavroText style={line}>{text('ble_unpair_3')}</TavroText>
            <SvgMarkup xml={phonePictures.info} />
          </View>
          <TavroText style={line}>{text('ble_unpair_4')}</TavroText>
        </View>
      </ScrollView>
      <WideButton
        text={text('login_error_popup_action_button')}
        color={color}
        onPress={tryAgain}
        style={styles.button}
      />
      <TouchableOpacity accessibilityRole="link" onPress={() => dispatch(dialCallCenter())} style={styles.help}>
        <TavroText style={styles.link}>{text('need_help')}</TavroText>
      </TouchableOpacity>
    </View>
  );
}

const SIDE = 31.8;

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: SIDE, alignItems: 'center' },
  header: { alignSelf: 'stretch', height: 56, justifyContent: 'center' },
  headerTitle: { fontSize: 16, textAlign: 'center', marginHorizontal: 32 },
  close: { position: 'absolute', right: -10, padding: 10 },
  content: { alignItems: 'center', paddingTop: 35, paddingBottom: 16 },
  texts: { width: 251, marginTop: 20 },
  line: { fontSize: 14, lineHeight: 22, flexShrink: 1 },
  heading: { fontSize: 20, lineHeight: 28 },
  lead: { marginBottom: 16 },
  unit: { marginHorizontal: 28 },
  row: { alignItems: 'center', gap: 6 },
  button: { height: 59 },
  help: { padding: 12 },
  link: { fontSize: 16, color: ink.link, textDecorationLine: 'underline' },
});
