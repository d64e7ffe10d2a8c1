import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PopUp, TavroText, useLanguage, useTexts } from '../../../components';
import { BusyLabel } from '../../../components/buttons/BusyLabel';
import { OncePressable } from '../../../components/buttons/touchables';
import { useNoWayBack } from '../../../components/useNoWayBack';
import { conf } from '../../../core/editions';
import { colorsV2 } from '../../../core/palette';
import { androidFlexDirection } from '../../../core/rtl';
import { wp } from '../../../core/sizes';
import { pictures } from '../../../icons/popupPictures';
import { DAMAGE_REPORT } from '../../../navigation/routes';
import { navigate } from '../../../navigation/service';
import { getState, RideActionTypes, useAppDispatch, useAppSelector } from '../../../store';
import { showExpiredPopup } from '../../arrival/hold/holdActions';
import { v2FetchVehiclesAndParkingSpots } from '../../map/vehicleMap/fetchActions';
import { fleetOf, report } from '../../reports/report';
import { IN_RIDE } from '../../reports/rideReports';
import { readAttemptId } from '../../reports/roadReports';
import { ownTrip } from '../../trip/ownTrip';
import { useLeaveWithTrip } from '../../trip/useLeaveWithTrip';
import { closeHelmetPopup, confirmDamagesReport, getCarDamagesReport } from '../damageActions';
import { AddTile, DamageTile } from '../DamageReportItem';

/** The places for known damages. Those without one stay empty. */
const PLACES = [0, 1, 2, 3, 4];

const reportUnlock = async (projectId: number) =>
  report({
    event: IN_RIDE,
    description: 'tap on unlock wheels!',
    clientPath: '/Damage/Approve',
    uid: await readAttemptId(),
    fleet: fleetOf(projectId),
  });

/**
 * Finds the trip whose damages are to be checked. A customer who comes back to the app is led here without the number
 * of the reservation, perhaps while another ride is under way.
 */
function awaitingReport() {
  const { tavroState } = getState().tavroStateManager;
  return (tavroState.find(({ scene }) => scene === DAMAGE_REPORT) ?? ownTrip(tavroState))?.reservationId;
}

/** Shown before a ride: lists the known damages, takes new ones, and leads on to the doors. */
export default function DamageReport({ params }: { params: { reservationId?: number } }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const { bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const { damagesToDisplay, damagesToDisplayWithoutPadning, loading, disableBtn, isShowPopUpHelmet } = useAppSelector(
    (state) => state.damageReportReducer,
  );
  const [awaiting] = useState(awaitingReport);
  const reservationId = params.reservationId ?? awaiting;
  const findTrip = useCallback(() => ownTrip(getState().tavroStateManager.tavroState, reservationId), [reservationId]);
  useNoWayBack();
  useLeaveWithTrip(reservationId);

  useFocusEffect(
    useCallback(() => {
      const trip = findTrip();
      if (!trip) return;
      const vType = trip.reservationDetails?.carDetails?.vType;
      dispatch(getCarDamagesReport(trip.carId, trip.reservationId, trip.projectId, vType));
    }, [findTrip, dispatch]),
  );
  useEffect(
    () => () => {
      dispatch(showExpiredPopup(true));
      // Closes the reminder of the helmet, so that the next visit doesn't begin with it.
      dispatch({ type: RideActionTypes.CLOSE_NEW_HELMET_POP_UP_V2 });
    },
    [dispatch],
  );

  const approve = () => {
    const trip = findTrip();
    if (!trip || disableBtn) return;
    reportUnlock(trip.projectId);
    dispatch(confirmDamagesReport([trip]));
    dispatch(v2FetchVehiclesAndParkingSpots());
  };
  const closePopup = () => dispatch(closeHelmetPopup(findTrip()));

  const row = { flexDirection: androidFlexDirection(language) };
  const color = colorsV2().text;
  const pictured = damagesToDisplay.filter(({ imageUrl }) => imageUrl);
  const pendingFirst = [
    ...pictured.filter(({ isPending }) => isPending),
    ...pictured.filter(({ isPending }) => !isPending),
  ];
  const isBusy = loading || disableBtn;

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <TavroText fontWeight="700" accessibilityRole="header" style={[styles.title, { color }]}>
          {text('damage_repoert_v2_title')}
        </TavroText>
        <TavroText style={[styles.subtitle, { color }]}>{text('damage_repoert_v2_subtitle')}</TavroText>
        <View style={[styles.row, row]}>
          <TavroText fontWeight="semi" style={{ color }}>
            {`${text('damage_repoert_reported_damages')} (${damagesToDisplay.length})`}
          </TavroText>
          {damagesToDisplayWithoutPadning.length > 0 && (
            <TouchableOpacity accessibilityRole="link" onPress={() => navigate('allDamages')} style={styles.linkRoom}>
              <TavroText style={[styles.link, { color }]}>{text('damage_repoert_see_all')}</TavroText>
            </TouchableOpacity>
          )}
        </View>
        <View style={[styles.grid, row]}>
          <AddTile reservationId={reservationId} />
          {PLACES.map((place) => (
            <DamageTile key={place} damage={pendingFirst[place]} />
          ))}
        </View>
      </ScrollView>
      <OncePressable
        accessibilityRole="button"
        accessibilityLabel={text('damage_repoert_report_btn')}
        aria-busy={isBusy}
        disabled={disableBtn}
        onPress={approve}
        style={[
          styles.button,
          { marginBottom: bottom + 20, backgroundColor: disableBtn ? colorsV2().inactive : conf.colors.button },
        ]}
      >
        <BusyLabel isLoading={isBusy} text={text('damage_repoert_report_btn')} style={styles.buttonText} />
      </OncePressable>
      <PopUp
        visible={isShowPopUpHelmet && isFocused}
        title={text('title_helmet_popup')}
        description={text('description_helmet_popup')}
        popupImage={pictures.helmet.source}
        imageStyle={pictures.helmet.style}
        approveText={{ text: text('approve_helmet_popup') }}
        onApprove={closePopup}
        onDecline={closePopup}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 40, paddingBottom: 20 },
  title: { fontSize: 24, textAlign: 'center' },
  subtitle: { fontSize: 15, marginTop: 8, paddingHorizontal: 40, textAlign: 'center' },
  row: { justifyContent: 'space-between', alignItems: 'center', marginTop: 30, marginHorizontal: wp(5) },
  linkRoom: { paddingVertical: 12 },
  link: { textDecorationLine: 'underline' },
  grid: { flexWrap: 'wrap', gap: wp(3), marginTop: 8, marginHorizontal: wp(5) },
  button: {
    width: wp(85),
    height: 54,
    borderRadius: 20,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: 18, color: 'white', textAlign: 'center' },
});
