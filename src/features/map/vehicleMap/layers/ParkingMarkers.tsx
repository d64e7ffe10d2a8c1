import { memo, useCallback } from 'react';

import { isCity } from '../../../../core/editions';
import { eventBus } from '../../../../core/eventBus';
import { appIcons } from '../../../../icons';
import type { BottomSheetRef } from '../../../../navigation/appContext';
import { Marker } from '../../../../platform/map';
import { useAppDispatch, useAppSelector, type FreeParkingSpot } from '../../../../store';
import { useLabels } from '../../labels';
import { selectedParkingMarker } from '../layerActions';
import { parkingColorsEurope } from '../vehicleTypeColors';

let pin: string | undefined;

/** The pin is made with the first spot, since the map often opens without any. */
function drawnPin() {
  pin ??= (isCity ? appIcons.parkingIconsQrl : appIcons.parkingIcons)(parkingColorsEurope[1]);
  return pin;
}

interface SpotProps {
  spot: FreeParkingSpot;
  label: string;
  onPress: (spot: FreeParkingSpot) => void;
}

const isSame = (a: SpotProps, b: SpotProps) =>
  a.onPress === b.onPress && a.label === b.label && JSON.stringify(a.spot) === JSON.stringify(b.spot);

const Spot = memo(function Spot({ spot, label, onPress }: SpotProps) {
  return (
    <Marker
      coordinate={spot.location ?? spot}
      svg={drawnPin()}
      zIndex={1}
      onPress={() => onPress(spot)}
      label={label}
      testID={`parking ${spot.id}`}
    />
  );
}, isSame);

interface ParkingMarkersProps {
  /** The card of one-way vehicles, which closes for the parking's sheet. */
  bottomSheetRef: BottomSheetRef;
  mapRef?: unknown;
}

/** The free parking spots of one-way cars. */
export const ParkingMarkers = memo(function ParkingMarkers({ bottomSheetRef }: ParkingMarkersProps) {
  const dispatch = useAppDispatch();
  const label = useLabels();
  const isShown = useAppSelector(
    (state) => state.v2MapReducer.isParkingAndPolygons && state.quickFiltersReducer.a2bCars,
  );
  const spots = useAppSelector(({ v2MapReducer }) => v2MapReducer.a2bParkings);
  const select = useCallback(
    (spot: FreeParkingSpot) => {
      dispatch(selectedParkingMarker(spot));
      bottomSheetRef.current?.collapse();
      eventBus.emit('hideBottomNavigationListener', true);
    },
    [dispatch, bottomSheetRef],
  );
  if (!isShown) return null;
  return spots.map((spot) => (
    <Spot key={spot.id} spot={spot} label={`${label('parking')}, ${spot.address}`} onPress={select} />
  ));
});
