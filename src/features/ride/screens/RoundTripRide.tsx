import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { Loader } from '../../../components';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { conf } from '../../../core/editions';
import { A2AcalcState, type OfTrip } from '../../../data';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector, type FlowState } from '../../../store';
import { useRideGone } from '../../endRide/useRideGone';
import { renderSingleParking } from '../../map/vehicleMap/layers/DrivingMapUtils';
import { useLastTrip } from '../../trip/useTrip';
import { useDoors, type DoorsHandOver } from '../../unlock/doors/useDoors';
import { DrivingBottomActionButtons } from '../ActionButtons';
import { ActionSheet, type ActionSheetHandle } from '../ActionSheet';
import { DoorsSheet } from '../DoorsSheet';
import { DrivingMap } from '../DrivingMap';
import { useFuel } from '../fuel';
import { wasGoodToGoAllreadyShown } from '../goodToGo';
import { HeaderActiveRideA2A } from '../HeaderActiveRideA2A';
import { placeOfRide } from '../placeOfRide';
import { setLowFuelPopupVisible } from '../popupFlags';
import { roundTripRows } from '../roundTripRows';

const edges = ['top', 'left', 'right'] as const;

function Ride({ trip, handOver }: { trip: FlowState; handOver?: DoorsHandOver }) {
  const dispatch = useAppDispatch();
  const moreSheet = useRef<ActionSheetHandle>(null);
  const [{ latitude: userLat, longitude: userLng }] = useState(() => placeOfRide(trip));
  const isBusy = useAppSelector(({ drivingReducerV2, drivingA2A }) => drivingReducerV2.loading || drivingA2A.isLoading);
  const fuel = useFuel(trip);
  const { handleLockDoors } = useDoors('drivingA2A', trip, handOver);

  const { reservationId, projectId, reservationDetails } = trip;
  useEffect(() => {
    Keyboard.dismiss();
    wasGoodToGoAllreadyShown(reservationId).catch(console.warn);
  }, [reservationId]);
  // The popup about fuel lies over all pages, so it has to close with this one.
  useEffect(() => () => void dispatch(setLowFuelPopupVisible(false)), [dispatch]);
  const { parkingLAT: latitude, parkingLNG: longitude } = reservationDetails?.location ?? {};
  const icon = reservationDetails?.a2aMidTerm ? 'hub' : 'parkingIcon';
  const home = useMemo(
    () => renderSingleParking(latitude && longitude ? { latitude, longitude } : null, icon, '#ff2a7f'),
    [latitude, longitude, icon],
  );

  return (
    <SafeAreaView edges={edges} style={{ backgroundColor: conf.colors.primary }}>
      <DrivingMap isA2A parkings={home} userLat={userLat} userLng={userLng} />
      <HeaderActiveRideA2A
        trip={trip}
        fuel={fuel}
        onPress={() => Actions.bookedRideInfo({ projectId, reservationId })}
      />
      <DrivingBottomActionButtons
        onePressEndScreen={() =>
          fuel === 'low' ? dispatch(setLowFuelPopupVisible(true)) : Actions.endRideA2ACars({ reservationId })
        }
        onPressShowMore={() => moreSheet.current?.open()}
      />
      <ActionSheet ref={moreSheet} height={67} rows={roundTripRows(trip, handleLockDoors)} />
      <DoorsSheet />
      <Loader visible={isBusy} />
    </SafeAreaView>
  );
}

/** The screen of a running round trip. */
export default function RoundTripRide({ params }: { params?: DoorsHandOver & OfTrip }) {
  const navigation = useNavigation();
  const named = params?.reservationId;
  const { trip, last } = useLastTrip(A2AcalcState, named);
  useRideGone(trip);
  const own = trip?.reservationId;
  useEffect(() => {
    // Help, a damage report and the booking lead back by the route alone, which then names no trip. The popup about fuel
    // asks it which ride to end.
    if (own && !named) navigation.setParams({ reservationId: own } as object);
  }, [own, named, navigation]);
  return last && <Ride key={last.reservationId} trip={last} handOver={params} />;
}
