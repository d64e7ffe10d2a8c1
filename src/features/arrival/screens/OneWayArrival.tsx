import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Loader, PopupsOfTable } from '../../../components';
import { NATIVE_DRIVER } from '../../../components/nativeDriver';
import type { BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { useNoWayBack } from '../../../components/useNoWayBack';
import { isCity } from '../../../core/editions';
import { A2BcalcState, MainStatusEnum } from '../../../data';
import { getState, useAppDispatch, useAppSelector, type FlowState } from '../../../store';
import { getDeviceLocation } from '../../position/deviceLocation';
import { cancelReservation } from '../../trip/cancelReservation';
import { isShort } from '../../trip/isShort';
import { useLastTrip } from '../../trip/useTrip';
import { kindOf } from '../arrivalKinds';
import { ArrivalMap } from '../ArrivalMap';
import { OneWayCard } from '../card/OneWayCard';
import { DistanceLabel } from '../DistanceLabel';
import { forgetDirections, getDirections } from '../getDirections';
import { EditSheet } from '../hold/EditSheet';
import { closeExtendPopup, closeQuestions, toggleCancellationPopup } from '../hold/holdActions';
import { HoldBanner } from '../hold/HoldBanner';
import { HoldHeader } from '../hold/HoldHeader';
import { holdPopups, reportedHoldPopups } from '../hold/popups';
import { reportTracedTap } from '../hold/reports';
import { useWayOn } from '../useWayOn';

/** How far the card moves down while the sheet is open. */
const ASIDE = 400;
const aside = { toValue: ASIDE, velocity: 8, tension: 8, friction: 8, useNativeDriver: NATIVE_DRIVER };
const back = { toValue: 0, velocity: 3, tension: 2, friction: 8, useNativeDriver: NATIVE_DRIVER };

function HeldVehicle({ trip }: { trip: FlowState }) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ IamHereReducer }) => IamHereReducer.isLoading);
  const sheet = useRef<BottomSlideHandle>(null);
  const [cardHeight, setCardHeight] = useState(0);
  const [cardOffset] = useState(() => new Animated.Value(0));
  const { pin, asksDirections, cancelsAtOnce, isReported } = kindOf(trip.vType);
  const { reservationId, projectId, carId, mainStatus } = trip;
  const place = trip.locationDetails?.location;
  const isHeld = !!reservationId && mainStatus === MainStatusEnum.Pending;

  const destination = useRef(place);
  const isCustomerFound = useAppSelector(({ location }) => !location.isAssumed);
  useEffect(() => {
    dispatch(getDeviceLocation());
    dispatch(forgetDirections());
    return () => dispatch(closeQuestions());
  }, [dispatch]);
  useEffect(() => {
    if (!asksDirections || !destination.current || !isCustomerFound) return;
    const { latitude: lat, longitude: lng } = destination.current;
    const { userLat, userLng } = getState().location;
    dispatch(getDirections({ lat: userLat, lng: userLng }, { lat, lng }));
  }, [asksDirections, isCustomerFound, dispatch]);

  const report = (trace: string, description: string) => {
    if (isReported) dispatch(reportTracedTap(trace, description));
  };

  const edit = () => {
    report('tap_on_edit_a2b', 'tap on Edit');
    Animated.spring(cardOffset, aside).start();
    sheet.current?.expand();
  };
  const bringCardBack = () => Animated.spring(cardOffset, back).start();
  const closeSheet = () => {
    sheet.current?.close();
    bringCardBack();
  };
  const addTime = () => {
    report('tap_on_add_time_a2b', 'tap on Add time');
    dispatch(closeExtendPopup(true));
    closeSheet();
  };
  const cancel = () => {
    report('tap_on_cancel_reservation_a2b', 'tap on cancel');
    closeSheet();
    dispatch(cancelsAtOnce ? cancelReservation(reservationId, projectId) : toggleCancellationPopup(true));
  };

  return (
    <View style={styles.page}>
      <ArrivalMap pin={pin} place={place} cardHeight={cardHeight} cityCar={isCity && isReported ? carId : undefined} />
      <HoldBanner isVisible={isHeld && isShort(trip)} onPress={edit} />
      {isHeld && <HoldHeader trip={trip} onEdit={edit} />}
      <Animated.View
        pointerEvents="box-none"
        onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
        style={[styles.card, { transform: [{ translateY: cardOffset }] }]}
      >
        {place && <DistanceLabel to={place} style={styles.distance} />}
        <OneWayCard trip={trip} />
      </Animated.View>
      <EditSheet
        ref={sheet}
        onHandlePress={closeSheet}
        onLowered={bringCardBack}
        onAddTime={addTime}
        onCancel={cancel}
      />
      <PopupsOfTable popups={isReported ? reportedHoldPopups : holdPopups} known={trip} />
      <Loader visible={isLoading && !isReported} />
    </View>
  );
}

/** Leads the customer to a reserved vehicle, and takes the report of the arrival. */
export default function OneWayArrival() {
  const { trip, last } = useLastTrip(A2BcalcState);
  useWayOn(trip, last);
  useNoWayBack(!!last && !!kindOf(last.vType).keepsCustomer);
  // The operator may give the customer another vehicle: then the way leads there.
  return last && <HeldVehicle key={last.carId} trip={last} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: '#f5f5f5' },
  card: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  distance: { marginBottom: 12 },
});
