import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { CustomButton, useTexts } from '../../../components';
import { BottomSlide, type BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { hp } from '../../../core/sizes';
import type { BottomSheetHandle } from '../../../navigation/appContext';
import type { FlowState, FreeParkingSpot } from '../../../store';
import { navigateToLocation } from '../vehicleMap/layers/DrivingMapUtils';
import { ParkingPanel } from './ParkingPanel';

/** Lower windows get a higher share, so that the button fits in. */
const SNAP_POINTS = [Math.max(hp(26), 180)];

const bottomSlideContentParking = (spot: FreeParkingSpot, vType: number | undefined, buttonText: string) => (
  <ParkingPanel spot={spot} vType={vType}>
    <CustomButton
      buttonStyle={styles.button}
      onPress={() => navigateToLocation(spot.latitude, spot.longitude, spot.address)}
    >
      {buttonText}
    </CustomButton>
  </ParkingPanel>
);

interface ParkingBottomSlideProps {
  ref?: Ref<BottomSheetHandle>;
  selectedMarker?: FreeParkingSpot | null;
  /** The ride that the customer may end there. */
  a2bState?: FlowState;
}

/** Shows the parking spot that the customer tapped during a one-way ride, and offers the way there. */
export function ParkingBottomSlide({ ref, selectedMarker, a2bState }: ParkingBottomSlideProps) {
  const text = useTexts();
  const sheet = useRef<BottomSlideHandle>(null);

  useImperativeHandle(ref, () => ({
    expand: (index) => sheet.current?.expand(index),
    collapse: () => sheet.current?.collapse(),
  }));

  useEffect(() => {
    if (selectedMarker) sheet.current?.expand();
    else sheet.current?.collapse();
  }, [selectedMarker]);

  const vType = a2bState?.vType ?? selectedMarker?.modality;
  return (
    <BottomSlide
      ref={sheet}
      snapPointss={SNAP_POINTS}
      backgroundComponent={null}
      content={
        selectedMarker && bottomSlideContentParking(selectedMarker, vType, text('navigate_button_parking_slider'))
      }
    />
  );
}

const styles = StyleSheet.create({ button: { marginTop: 12 } });
