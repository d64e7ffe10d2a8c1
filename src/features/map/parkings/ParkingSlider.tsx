import { useCallback, useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';

import { BottomSlide, type BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { eventBus } from '../../../core/eventBus';
import { hp } from '../../../core/sizes';
import type { BottomSheetHandle, BottomSheetRef } from '../../../navigation/appContext';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { selectedParkingMarker } from '../vehicleMap/layerActions';
import { ParkingPanel } from './ParkingPanel';

/** Low windows have room for the address, too. */
export const SHEET_HEIGHT = Math.max(hp(16), 118);
const SNAP_POINTS = [0.1, SHEET_HEIGHT];
const OPEN = 1;
/** The vehicle card and the tab bar get out of the way first. */
const OPENING_DELAY = 250;

const hideTabs = (isHidden: boolean) => eventBus.emit('hideBottomNavigationListener', isHidden);

interface ParkingSliderProps {
  ref?: Ref<BottomSheetHandle>;
  /** The one-way vehicle card, which makes room. */
  bottomSheetRef: BottomSheetRef;
}

/** Tells of the parking spot that the customer chose on the home map. */
export function ParkingSlider({ ref, bottomSheetRef }: ParkingSliderProps) {
  const dispatch = useAppDispatch();
  const sheet = useRef<BottomSlideHandle>(null);
  const spot = useAppSelector(({ v2MapReducer }) => v2MapReducer.selectedParkingMarker);
  const areParkingsShown = useAppSelector(({ v2MapReducer }) => v2MapReducer.isParkingAndPolygons);

  // The sheet still shows the spot while it slides away.
  const [shownSpot, setShownSpot] = useState(spot);
  if (spot && spot !== shownSpot) setShownSpot(spot);

  useImperativeHandle(ref, () => ({
    expand: (index) => sheet.current?.expand(index),
    collapse: () => sheet.current?.collapse(),
  }));

  useEffect(() => {
    if (!spot) {
      sheet.current?.collapse();
      return undefined;
    }
    bottomSheetRef.current?.collapse();
    hideTabs(true);
    const opening = setTimeout(() => sheet.current?.expand(OPEN), OPENING_DELAY);
    return () => {
      clearTimeout(opening);
      hideTabs(false);
    };
  }, [spot, bottomSheetRef]);

  const nullfySelectedMarker = useCallback(() => {
    // A card that took the parking's place has hidden the tabs again by now.
    if (getState().v2MapReducer.selectedParkingMarker) dispatch(selectedParkingMarker(null));
  }, [dispatch]);

  useEffect(() => {
    if (!areParkingsShown) nullfySelectedMarker();
  }, [areParkingsShown, nullfySelectedMarker]);

  return (
    <BottomSlide
      ref={sheet}
      snapPointss={SNAP_POINTS}
      fadeIn={nullfySelectedMarker}
      backgroundComponent={null}
      content={<ParkingPanel spot={shownSpot} vType={shownSpot?.assetTypeId ?? shownSpot?.modality} />}
    />
  );
}
