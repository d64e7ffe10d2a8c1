import { useEffect } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { LinkRow, SceneHeader, SvgMarkup, TavroText, useTexts } from '../../../components';
import { AppConfig } from '../../../core/appConfig';
import type { FleetType } from '../../../core/logEvent';
import { wp } from '../../../core/sizes';
import { oneWayKinds } from '../../../data';
import { Actions, pop } from '../../../navigation/service';
import { openUrl } from '../../../platform/openers';
import { getState, useAppSelector, type FlowState } from '../../../store';
import { fleetOf, measure, report } from '../../reports/report';
import { IN_RIDE } from '../../reports/rideReports';
import { HELP_ID, readAttemptId, TAP_TO_CREATE } from '../../reports/roadReports';
import { drivingRoute } from '../../trip/navigateToDrivingScreen';
import { ownTrip } from '../../trip/ownTrip';
import { helpPictures } from '../pictures';
import { addressOf } from '../webPages';

interface HelpParams {
  /** Whether the map opened the page. Otherwise a ride did. */
  fromMain?: boolean;
  /** The ride in which the customer needs help. */
  reservationId?: number;
  trace?: { stop: () => unknown } | null;
}

/** Whether the vehicle of this ride is opened by a PIN. */
const hasPin = (trip?: FlowState) =>
  !!trip && (drivingRoute(trip) === 'drivingA2A' || !!oneWayKinds[trip.vType ?? 0]?.hasPin);

/** Reports what was pressed, and measures how long the next page takes. */
async function tell(event: string, description: string, trip?: FlowState, trace?: string, traced = description) {
  const uid = await readAttemptId(HELP_ID).catch(() => null);
  const fleet: FleetType | undefined = trip && fleetOf(trip.projectId);
  report({ event, description, uid, fleet, guest: 'no token' });
  if (!trace) return undefined;
  try {
    return measure(trace, { event, description: traced, uid });
  } catch (error) {
    console.warn('AnalyticTracing error', error);
    return undefined;
  }
}

const BigButton = ({ text, picture, onPress }: { text: string; picture: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={text} onPress={onPress} style={styles.big}>
    <SvgMarkup xml={picture} />
    <TavroText fontWeight={600} style={styles.bigText}>
      {text}
    </TavroText>
  </TouchableOpacity>
);

/** The help page: how to reach the operator, and what customers can solve by themselves. */
export default function HelpSectionPage({ params = {} }: { params?: HelpParams }) {
  const { fromMain = false, reservationId, trace } = params;
  const texts = useTexts();
  // Where the configuration has no text for a row, the row shows the key.
  const text: typeof texts = (key, fallback = key) => texts(key, fallback);
  const trips = useAppSelector(({ tavroStateManager }) => tavroStateManager.tavroState);
  const settings = useAppSelector(({ admin }) => admin.settings);
  const trip = ownTrip(trips, reservationId);
  const chatNumber = String(settings?.[fromMain ? 'helpScreenWhatsappMain' : 'helpScreenWhatsapp'] ?? '');
  const event = fromMain ? TAP_TO_CREATE : IN_RIDE;

  useEffect(() => {
    trace?.stop();
    // The trace ends with the first draw.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const typePin = (description: string) => () => {
    void tell(event, description, trip);
    Actions.unlockVehiclePinCode({
      title: text('help_section_pin_code_title'),
      subTitle: text('help_section_pin_code_subtitle'),
      button: text('help_section_pin_code_button'),
      cameFromHelpSection: true,
      reservationId: trip?.reservationId,
    });
  };
  const chat = () => {
    void tell(event, 'tap on the chat with me WhatsApp', trip);
    openUrl(AppConfig.chatUrl + chatNumber.replace(/\D/g, '')).catch(console.warn);
  };
  const reportAccident = async () => {
    const running = await tell(
      event,
      'tap on report an accident',
      trip,
      'tap_on_the_report_an_accident_icon_from_active_ride',
      'tap on report accident icon from active ride',
    );
    const { admin, mainReducer } = getState();
    const link = admin.settings?.accidentReportObj?.[mainReducer.selectedLanguage ?? ''];
    Actions.webViewPage({
      link: link || addressOf('contactUs', getState()),
      onBackPressed: pop,
      title: text('accident_report_title', 'Accident Report'),
      trace: running,
    });
  };
  const openQuestions = async () => {
    const place = fromMain ? 'map' : 'active_ride';
    const running = await tell(event, 'tap on FAQ', trip, `tap_on_the_FAQ_icon_from_${place}`, 'tap on faq icon');
    Actions.faq({ gotFromMenu: false, trace: running });
  };
  const leave = () => {
    void tell(event, 'tap on back button from help section page', trip);
    const ride = !fromMain && trip && drivingRoute(trip);
    if (ride) Actions.navigateTo(ride);
    else Actions.main();
  };

  return (
    <>
      <SceneHeader title="help_section_page_title" onPress={leave} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.avatar}>
          <SvgMarkup xml={helpPictures.avatar} />
        </View>
        {!fromMain && hasPin(trip) && (
          <View style={styles.pair}>
            <BigButton
              text={text('help_section_car_dont_start')}
              picture={helpPictures.carDoesntStart}
              onPress={typePin('tap on car doesnt start')}
            />
            <BigButton
              text={text('help_section_unlock_issue')}
              picture={helpPictures.unlockIssue}
              onPress={typePin('tap on unlock issue')}
            />
          </View>
        )}
        {chatNumber !== '' && (
          <LinkRow text={text('help_section_chat_with_us')} onPress={chat}>
            <SvgMarkup xml={helpPictures.chat} />
          </LinkRow>
        )}
        {!fromMain && (
          <LinkRow text={text('help_section_report_accident')} onPress={reportAccident}>
            <SvgMarkup xml={helpPictures.accident} />
          </LinkRow>
        )}
        <LinkRow text={text('help_section_faq')} onPress={openQuestions}>
          <SvgMarkup xml={helpPictures.faq} />
        </LinkRow>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 24, gap: 8 },
  avatar: { alignItems: 'center', marginBottom: 12 },
  pair: { flexDirection: 'row', gap: 12, marginBottom: 12 },
  big: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 16,
    backgroundColor: 'white',
    boxShadow: '0 4px 16px rgba(12, 12, 39, 0.15)',
  },
  bigText: { fontSize: wp(100) < 350 ? 12 : 14, textAlign: 'center' },
});
