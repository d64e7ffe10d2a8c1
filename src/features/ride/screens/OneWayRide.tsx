import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { Loader, PopupsOfTable, useTexts } from '../../../components';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { conf, isCity } from '../../../core/editions';
import { VehicleType } from '../../../core/operatorNumbers';
import { A2BcalcState } from '../../../data';
import { MapActionTypes, useAppDispatch, useAppSelector, type FlowState, type FreeParkingSpot } from '../../../store';
import { closeQuestions } from '../../arrival/hold/holdActions';
import { holdPopups } from '../../arrival/hold/popups';
import { useRideGone } from '../../endRide/useRideGone';
import { ParkingBottomSlide } from '../../map/parkings/ParkingBottomSlide';
import { renderParkings, renderPolygons } from '../../map/vehicleMap/layers/DrivingMapUtils';
import { reportShortPress } from '../../reports/rideReports';
import { useLastTrip } from '../../trip/useTrip';
import { useDoors, type DoorsHandOver } from '../../unlock/doors/useDoors';
import { useIsOpened } from '../../unlock/useIsOpened';
import { DrivingBottomActionButtons } from '../ActionButtons';
import { ActionSheet, type ActionSheetHandle } from '../ActionSheet';
import { DoorsSheet } from '../DoorsSheet';
import { DrivingMap } from '../DrivingMap';
import { wasGoodToGoAllreadyShown } from '../goodToGo';
import { HeaderActiveRideA2B } from '../HeaderActiveRideA2B';
import { NavigateToParking } from '../NavigateToParking';
import { getParkingSpotsOfRide } from '../parkingSpots';
import { placeOfRide } from '../placeOfRide';
import { actionRows, openingRow, stopRows } from '../rideRows';

/** On rides with these the map outlines the areas for e-bikes. On all others it fills those where the ride may end. */
const WITH_EBIKE_AREAS: number[] = [VehicleType.bicycle, VehicleType.ebike, VehicleType.wind];
const ALLOWED_AREA = 1;
const areaColor = isCity ? 'rgba(138, 199, 89, 0.15)' : 'rgba(255, 42, 127, 0.15)';

const edges = ['top', 'left', 'right'] as const;

/** The parkings and the areas where the ride may end. They are drawn again only when they change. */
function useLayers({ vType, modalityId }: FlowState, expandParkingModal: (spot: FreeParkingSpot) => void) {
  const spots = useAppSelector(({ drivingReducerV2 }) => drivingReducerV2.parkings);
  const zones = useAppSelector(({ mainReducer }) => mainReducer.mopedPolygons);
  const sheets = useMemo(() => ({ current: { expandParkingModal } }), [expandParkingModal]);
  const parkings = useMemo(() => renderParkings(spots, '', '', sheets, true), [spots, sheets]);
  const allowedPolygons = useMemo(
    () => renderPolygons(zones, ALLOWED_AREA, vType, modalityId, areaColor),
    [zones, vType, modalityId],
  );
  return { parkings, allowedPolygons };
}

function Ride({ trip, handOver }: { trip: FlowState; handOver?: DoorsHandOver }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const stopSheet = useRef<ActionSheetHandle>(null);
  const moreSheet = useRef<ActionSheetHandle>(null);
  const [spot, showSpot] = useState<FreeParkingSpot | null>(null);
  const [{ latitude: userLat, longitude: userLng }] = useState(() => placeOfRide(trip));
  const isBusy = useAppSelector(({ drivingReducerV2, drivingA2B }) => drivingReducerV2.loading || drivingA2B.isLoading);
  const { reservationId, vType, modalityId } = trip;

  const isOpened = useIsOpened(trip, handOver);
  const { handleLockDoors } = useDoors('drivingA2B', trip, handOver);

  const expandParkingModal = useCallback((pressed: FreeParkingSpot) => {
    stopSheet.current?.close();
    moreSheet.current?.close();
    // A new record each time, so that the same spot opens the sheet again.
    showSpot({ ...pressed });
  }, []);
  const layers = useLayers(trip, expandParkingModal);

  useEffect(() => {
    Keyboard.dismiss();
    wasGoodToGoAllreadyShown(reservationId).catch(console.warn);
    dispatch(getParkingSpotsOfRide(reservationId, userLat, userLng, modalityId, vType));
  }, [reservationId, userLat, userLng, modalityId, vType, dispatch]);
  useEffect(
    () => () => {
      dispatch({ type: MapActionTypes.RESET_LAST_SEARCHED_POS });
      dispatch(closeQuestions());
    },
    [dispatch],
  );

  const report = (description: string, trace: string) => {
    if (vType === VehicleType.car) dispatch(reportShortPress({ description, trace }));
  };
  const stop = () => {
    report('stop (from active ride)', 'tap_on_stop_a2b');
    showSpot(null);
    moreSheet.current?.close();
    stopSheet.current?.open();
  };
  const showMore = () => {
    report('more (from active ride)', 'tap_on_more_a2b');
    showSpot(null);
    stopSheet.current?.close();
    moreSheet.current?.open();
  };

  const opening = openingRow(trip);
  return (
    <SafeAreaView edges={edges} style={{ backgroundColor: conf.colors.primary }}>
      <DrivingMap
        {...layers}
        {...(WITH_EBIKE_AREAS.includes(vType) && { isEbike: true, allowedPolygons: undefined })}
        userLat={userLat}
        userLng={userLng}
        vType={vType}
        modality={modalityId}
      />
      <HeaderActiveRideA2B trip={trip} />
      {isOpened ? (
        <DrivingBottomActionButtons onePressEndScreen={stop} onPressShowMore={showMore} />
      ) : (
        <DrivingBottomActionButtons
          firstText={opening.text}
          onePressEndScreen={opening.act}
          onPressShowMore={showMore}
        />
      )}
      <ActionSheet
        ref={stopSheet}
        height={35}
        note={trip.reservationDetails?.messages?.PreStopOverState || text('driving_stop_over_offer')}
        rows={stopRows(trip)}
      />
      <ActionSheet ref={moreSheet} height={55} rows={actionRows(trip, handleLockDoors, isOpened)} />
      <ParkingBottomSlide selectedMarker={spot} a2bState={trip} />
      <NavigateToParking />
      <PopupsOfTable popups={holdPopups} known={trip} />
      <DoorsSheet />
      <Loader visible={isBusy} />
    </SafeAreaView>
  );
}

/** The screen of a running one-way ride. */
export default function OneWayRide({ params }: { params?: DoorsHandOver }) {
  const { trip, last } = useLastTrip(A2BcalcState);
  useRideGone(trip);
  return last && <Ride trip={last} handOver={params} />;
}
