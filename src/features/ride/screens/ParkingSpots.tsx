import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PopUp, SceneHeader, useTexts } from '../../../components';
import { useDebounced } from '../../../components/useDebounced';
import { isCity } from '../../../core/editions';
import { getRegionContainsCoordinates } from '../../../core/geo';
import { showCustomMessage } from '../../../core/messages';
import { NoAnswerError } from '../../../core/noAnswer';
import { A2BcalcState, CarRepository, moveToTheNextScreen, refusalCode } from '../../../data';
import { inRideIcons } from '../../../icons';
import { Actions } from '../../../navigation/service';
import { Marker, type MapHandle } from '../../../platform/map';
import { getState, useAppDispatch, useAppSelector, type FreeParkingSpot } from '../../../store';
import { ParkingBottomSlide } from '../../map/parkings/ParkingBottomSlide';
import { AppMap } from '../../map/vehicleMap/AppMap';
import { useTrip } from '../../trip/useTrip';
import { placeOfRide } from '../placeOfRide';
import { setParkingPopUpShow } from '../popupFlags';

const firstSpan = { latitudeDelta: 0.01335, longitudeDelta: 0.000009 };
const emptySpan = { latitudeDelta: 0.007, longitudeDelta: 0.00323 };
const UNTIL_SHOWN = 100;
const NONE_NEAR = 4231;

const PINK = '#ff2a7f';
const pinColors: Record<number, string | undefined> = {
  1: PINK,
  2: '#D71764',
  3: '#7D0EC0',
  4: '#DFA429',
  6: '#ffc140',
};
interface ParkingSpotsParams {
  /** The place to search around. Without it, it is the customer's position. */
  lat?: number;
  lng?: number;
  fullAddress?: string;
}

/** Shows on a map where the customer can leave the vehicle. */
export default function ParkingSpots({ params }: { params?: ParkingSpotsParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const map = useRef<MapHandle>(null);
  const trip = useTrip(A2BcalcState);
  const { showParkingPopUp, popUpMessage } = useAppSelector((state) => state.drivingA2B);
  const [spots, setSpots] = useState<FreeParkingSpot[]>([]);
  const [selected, select] = useState<FreeParkingSpot | null>(null);
  const [place] = useState(() => {
    const { latitude, longitude } = placeOfRide(trip);
    return { latitude: params?.lat ?? latitude, longitude: params?.lng ?? longitude };
  });

  /** Shows or hides the popup. The action turns its flag to the opposite, so it is sent only when something changes. */
  const showPopup = useCallback(
    (isShown: boolean, message?: string | number) => {
      if (getState().drivingA2B.showParkingPopUp !== isShown) dispatch(setParkingPopUpShow(message));
    },
    [dispatch],
  );
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      showPopup(false);
    };
  }, [showPopup]);

  const fetchParkings = async () => {
    const { latitude, longitude } = place;
    try {
      const found = await CarRepository.availableParkings(latitude, longitude, trip?.modalityId, trip?.vType);
      if (!isOpen.current) return;
      const [nearest] = Array.isArray(found) ? found : [];
      if (nearest) {
        setSpots(found);
        map.current?.animateToRegion(
          getRegionContainsCoordinates(nearest.latitude, nearest.longitude, latitude, longitude),
        );
        return;
      }
      map.current?.animateToRegion({ ...place, ...emptySpan });
      showPopup(true);
    } catch (error) {
      if (!isOpen.current) return;
      if (error instanceof NoAnswerError) showCustomMessage(error);
      else showPopup(true, refusalCode(error));
    }
  };

  const choose = useDebounced((spot: FreeParkingSpot) => select({ ...spot }), UNTIL_SHOWN);

  const backToRide = () => {
    showPopup(false);
    if (trip) dispatch(moveToTheNextScreen(trip.routToScreen, trip.scene));
    else Actions.main();
  };

  const pin = isCity ? inRideIcons.parkingIconsQrl() : inRideIcons.parkingIcon(pinColors[trip?.vType ?? 1] ?? PINK);
  return (
    <>
      <SceneHeader title="navigate_to_parking_v2_title" />
      <View style={styles.ground}>
        <AppMap ref={map} initialRegion={{ ...place, ...firstSpan }} showsUserLocation onMapReady={fetchParkings}>
          {spots.map((spot) => (
            <Marker
              key={`parking${spot.id}`}
              coordinate={spot}
              svg={pin}
              label={spot.address}
              testID={`parking ${spot.id}`}
              onPress={() => choose(spot)}
            />
          ))}
        </AppMap>
      </View>
      <ParkingBottomSlide selectedMarker={selected} a2bState={trip ?? undefined} />
      <PopUp
        visible={showParkingPopUp}
        title={text('not_parking_found_title')}
        description={text(Number(popUpMessage) === NONE_NEAR ? 'not_parking_found_3km' : 'not_parking_found')}
        approveText={{ text: text('driving_stop_over_dismiss') }}
        onApprove={backToRide}
        onDecline={backToRide}
      />
    </>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
});
