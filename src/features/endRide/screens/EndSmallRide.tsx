import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { IconButton, Loader, PopupsOfTable, SvgMarkup, TavroText, useTexts, WideButton } from '../../../components';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { conf } from '../../../core/editions';
import { ink } from '../../../core/ink';
import { A2BcalcState } from '../../../data';
import { svgIcons } from '../../../icons';
import { Actions, pop, reset } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { setCantEndWhileRidingPopup, setLockIssuePopup } from '../../bikeLock/ebikeLock';
import { lockPopups } from '../../bikeLock/lockPopups';
import { useEbikeLock } from '../../bikeLock/useEbikeLock';
import { reportClick } from '../../reports/report';
import { useLastTrip } from '../../trip/useTrip';
import { endKindOf, type SmallEndRoute } from '../endKinds';
import { endRide } from '../endRide';
import { checkReservationWillEnd } from '../microMobility';
import { RefusalPopups } from '../RefusalPopups';
import { useRideGone } from '../useRideGone';

const reportEnd = (description: string) => reportClick(description, 'no token contact pelmar');

/** The page that ends the ride with a moped, a scooter or a bicycle. */
export default function EndSmallRide() {
  const kind = endKindOf(useRoute().name as SmallEndRoute);
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { trip, last } = useLastTrip(A2BcalcState);
  const isLoading = useAppSelector(({ drivingReducerV2 }) => drivingReducerV2.loading);
  useRideGone(trip, { stays: true });
  useEbikeLock(trip);
  useEffect(() => {
    // What the lock reported at an earlier end says nothing about this one.
    dispatch(setLockIssuePopup(false));
    dispatch(setCantEndWhileRidingPopup(false));
  }, [dispatch]);

  const { reservationId, projectId, carId, vType = 0, reservationDetails } = last ?? {};
  const end = () => {
    if (!kind.isMoped) reportEnd(kind.event);
    // When the ride was ended elsewhere, the server says so, and the app goes on as after any end.
    if (!reservationId) reset();
    else if (kind.isMoped)
      dispatch(endRide(reservationId, projectId!, carId!, vType, reservationDetails?.driverTutorialPreferenceList));
    else dispatch(checkReservationWillEnd(reservationId, projectId!, carId!, vType));
  };
  const endAgain = () => {
    reportEnd(kind.event);
    end();
  };

  const color = { color: conf.colors.textColor };
  return (
    <SafeAreaView style={styles.page}>
      <IconButton
        name="back"
        xml={svgIcons.backIconWithColor(conf.colors.textColor)}
        onPress={() => pop()}
        style={styles.back}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <TavroText fontWeight="bold" accessibilityRole="header" style={[styles.title, color]}>
          {text('end_trip_v2_title')}
        </TavroText>
        <TavroText style={[styles.text, color]}>{text(`end_trip_v2_${kind.subtitle}`)}</TavroText>
        <SvgMarkup xml={kind.picture()} />
        <TavroText style={[styles.text, color]}>{text(`end_trip_v2_${kind.instruction}`)}</TavroText>
      </ScrollView>
      {kind.hasReminder && <TavroText style={styles.reminder}>{text('above_end_trip_slider_text')}</TavroText>}
      <WideButton text={text('end_trip_slider_text')} color={conf.colors.button} onPress={end} style={styles.end} />
      {kind.isMoped && (
        <TavroText onPress={() => Actions.addDamage({ reservationId })} style={[styles.damage, color]}>
          {text('end_trip_v2_reoprt_damage_button')}
        </TavroText>
      )}
      <RefusalPopups onRetry={endAgain} />
      <PopupsOfTable popups={trip ? lockPopups : {}} known={undefined} />
      <Loader visible={isLoading} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  back: { alignSelf: 'flex-start', padding: 20 },
  content: { flexGrow: 1, alignItems: 'center', gap: 18, paddingHorizontal: 28, paddingBottom: 16 },
  title: { fontSize: 24, textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
  reminder: { fontSize: 13, color: ink.quiet, textAlign: 'center', paddingHorizontal: 28, marginBottom: 8 },
  end: { height: 56, marginBottom: 12 },
  damage: { padding: 12, fontSize: 15, textDecorationLine: 'underline' },
});
