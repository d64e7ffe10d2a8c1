import { useRoute } from '@react-navigation/native';
import { Dimensions, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { SvgMarkup, TavroText, useLanguage, useSide, useTexts, WideButton } from '../../../components';
import { conf, isCity } from '../../../core/editions';
import { hairline, ink } from '../../../core/ink';
import { androidFlexDirection, isRtl } from '../../../core/rtl';
import { deviceSize, hp, wp } from '../../../core/sizes';
import { A2AcalcState, A2BcalcState, type OfTrip } from '../../../data';
import { svgIcons } from '../../../icons';
import { Actions, reset } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { END_OF_RIDE, reportShortPress } from '../../reports/rideReports';
import { useLastTrip } from '../../trip/useTrip';
import { endRide } from '../endRide';
import { parkedCar } from '../pictures/scenes';
import { RefusalPopups } from '../RefusalPopups';
import { useRideGone } from '../useRideGone';

const { height } = Dimensions.get('window');
const isLow = deviceSize(height) === 'small';

/** What differs between the ends of a round trip and of a one-way ride. */
const ends = {
  endRideA2ACars: { texts: 'a2a', way: A2AcalcState, ride: 'drivingA2A', isReported: false, pictureWidth: wp(97) },
  endRideA2BCars: {
    texts: 'a2b',
    way: A2BcalcState,
    ride: 'drivingA2B',
    isReported: true,
    pictureWidth: wp(isCity ? 100 : 97),
  },
};

type EndRoute = keyof typeof ends;

/** The page that ends the ride with a car. */
export default function EndCarRide({ params }: { params?: OfTrip }) {
  const route = useRoute().name as EndRoute;
  const { texts, way, ride, isReported, pictureWidth } = ends[route];
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const text = useTexts();
  const own = (end: string) => text(`${texts}_end_ride_${end}`);
  const { trip, last } = useLastTrip(way, params?.reservationId);
  const isLoading = useAppSelector(({ drivingReducerV2 }) => drivingReducerV2.loading);
  useRideGone(trip, { stays: true });

  const end = () => {
    if (!last) {
      reset();
      return;
    }
    // When the ride was ended elsewhere, the server says so, and the app goes on as after any end.
    const { reservationId, projectId, carId, vType, reservationDetails } = last;
    const press = { event: END_OF_RIDE, description: 'take a photo -> end ride', clientPath: '/EndReservation' };
    if (isReported) dispatch(reportShortPress(press));
    dispatch(endRide(reservationId, projectId, carId, vType, reservationDetails?.driverTutorialPreferenceList));
  };

  const reportDamage = () => {
    const press = {
      event: END_OF_RIDE,
      description: 'stop -> end ride -> report damage (from active ride)',
      trace: 'tap_on_report_damage_a2b',
      isOnlyMeasured: true,
    };
    if (isReported) dispatch(reportShortPress(press));
    Actions.addDamage({ cameFrom: route, reservationId: trip?.reservationId });
  };

  const isRightToLeft = isRtl(language);
  const side = useSide();
  const onwards = isRightToLeft ? svgIcons.arrowLeft : svgIcons.arrowRight;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <SvgXml
          xml={parkedCar}
          width={pictureWidth}
          height={isLow ? Math.min(210, hp(31)) : 234}
          preserveAspectRatio="xMidYMid slice"
        />
        <TavroText style={[styles.description, styles.first]}>{own('description_text1')}</TavroText>
        <TavroText style={styles.description}>
          <TavroText fontWeight="bold" style={styles.strong}>
            {own('description_text2')}
          </TavroText>
          {(isRightToLeft ? ' ' : '\n') + own('description_text3')}
        </TavroText>
        <View style={[styles.note, { marginTop: isLow ? 20 : hp(3) }]}>
          <View style={styles.rule} />
          <TavroText style={styles.noteText}>{own('note')}</TavroText>
          <View style={styles.rule} />
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          onPress={reportDamage}
          style={[styles.damage, { flexDirection: androidFlexDirection(language) }]}
        >
          <SvgMarkup xml={svgIcons.attention(conf.colors.textColor)} />
          <View style={styles.damageTexts}>
            <TavroText fontWeight="bold" style={[styles.damageTitle, side]}>
              {own('damge_report_text1')}
            </TavroText>
            <TavroText style={side}>{own('damge_report_text2')}</TavroText>
          </View>
          <SvgMarkup xml={onwards(conf.colors.textColor)} />
        </TouchableOpacity>
      </ScrollView>
      <WideButton
        text={own('main_btn')}
        color={conf.colors.button}
        isLoading={isLoading}
        onPress={end}
        style={styles.end}
      />
      <TavroText
        onPress={() => Actions.navigateTo(ride, { reservationId: last?.reservationId })}
        style={[styles.back, { color: conf.colors.link ?? conf.colors.textColor }]}
      >
        {own('secondary_btn')}
      </TavroText>
      <RefusalPopups onRetry={end} isReported={isReported} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  content: { alignItems: 'center', paddingTop: height > 700 ? 20 : 0, paddingBottom: 16 },
  description: { fontSize: 16, lineHeight: 24, textAlign: 'center', paddingHorizontal: 24 },
  first: { marginTop: 12 },
  strong: { fontSize: 16 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 24 },
  rule: { width: 24, height: 1, backgroundColor: hairline },
  noteText: { flexShrink: 1, fontSize: 12, color: ink.quiet, textAlign: 'center' },
  damage: { width: wp(88), marginTop: 20, alignItems: 'center', gap: 14 },
  damageTexts: { flex: 1 },
  damageTitle: { fontSize: 15, lineHeight: 22 },
  end: { height: 60, marginTop: 8 },
  back: { padding: 14, marginBottom: 8, fontSize: 15, textDecorationLine: 'underline', textAlign: 'center' },
});
