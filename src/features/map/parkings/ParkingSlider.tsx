import { useCallback, useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';

import { BottomSlide, type BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { eventBus } from '../../../core/eventBus';
import { hp } from '../../../core/sizes';
import type { BottomSheetHandle, BottomSheetRef } from '../../../navigation/appContext';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { selectedParkingMarker } from '../vehicleMap/layerActions';
import { ParkingPanel } from './ParkingPanel';

/** Lower windows get a higher share, so that the address fits in. */
export const SHEET_HEIGHT = Math.max(hp(16), 118);
const SNAP_POINTS = [0.1, SHEET_HEIGHT];
const OPEN = 1;
/** The sheet waits until the vehicle card and the tab bar are out of the way. */
const OPENING_DELAY = 250;

const hideTabs = (isHidden: boolean) => eventBus.emit('hideBottomNavigationListener', isHidden);

interface ParkingSliderProps {
  ref?: Ref<BottomSheetHandle>;
  /** The card of one-way vehicles, which closes for this sheet. */
  bottomSheetRef: BottomSheetRef;
}

/** Shows the parking spot that the customer tapped on the home map. */
export function ParkingSlider({ ref, bottomSheetRef }: ParkingSliderProps) {
  const dispatch = useAppDispatch();
  const sheet = useRef<BottomSlideHandle>(null);
  const spot = useAppSelector(({ v2MapReducer }) => v2MapReducer.selectedParkingMarker);
  const areParkingsShown = useAppSelector(({ v2MapReducer }) => v2MapReducer.isParkingAndPolygons);

  // The spot stays here while the sheet slides away.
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
    // When a vehicle card has taken the parking's place, it has hidden the tabs again by now.
    if (getState().v2MapReducer.selectedParkingMarker) dispatch(selectedParkingMarker(null));
  }, [dispatch]);

  useEffect(() => {
    if (!areParkingsShown) nullfySelectedMarker();
  }, [areParkingsShown, nullfySelectedMarker]);

  return (
    <BottomSlide
      isPart
      ref={sheet}
      snapPointss={SNAP_POINTS}
      fadeIn={nullfySelectedMarker}
      backgroundComponent={null}
      content={<ParkingPanel spot={shownSpot} vType={shownSpot?.assetTypeId ?? shownSpot?.modality} />}
    />
  );
}
