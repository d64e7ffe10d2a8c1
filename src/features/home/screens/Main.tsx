import { useContext, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Loader, useKeyboardHidden } from '../../../components';
import { AppContext, type BottomSheetHandle } from '../../../navigation/appContext';
import { useAppSelector } from '../../../store';
import { useLostEnd } from '../../endRide/useLostEnd';
import { ParkingSlider } from '../../map/parkings/ParkingSlider';
import { V2Map } from '../../map/vehicleMap/V2Map';
import { useAppStateRoad } from '../../start/wholeApp/useAppStateRoad';
import { useBackButton } from '../../start/wholeApp/useBackButton';
import { useOpenedNotifications } from '../../start/wholeApp/useOpenedNotifications';
import { useReviewPoll } from '../../start/wholeApp/useReviewPoll';
import { HeaderMain } from '../HeaderMain';
import { MapButtons } from '../MapButtons';
import { SlidersMainMap } from '../SlidersMainMap';

/** Closes the keyboard at a touch that nothing else handles, and leaves the touch alone. */
function leaveKeyboard() {
  Keyboard.dismiss();
  return false;
}

/** The home screen. It is never closed, so it also runs what the whole app needs. */
export default function Main() {
  const bottomSheetRef = useContext(AppContext);
  const a2AVehicleCardRef = useRef<BottomSheetHandle>(null);
  const isKeyboardHidden = useKeyboardHidden();
  const isLoading = useAppSelector(
    ({ v2showResultMapReducer }) => v2showResultMapReducer.loading && !v2showResultMapReducer.showA2BConfirmReservation,
  );
  useAppStateRoad();
  useBackButton();
  useOpenedNotifications();
  useReviewPoll();
  useLostEnd();

  return (
    <View onStartShouldSetResponder={leaveKeyboard} style={styles.page}>
      <V2Map bottomSheetRef={bottomSheetRef} a2AVehicleCardRef={a2AVehicleCardRef} />
      <HeaderMain />
      <MapButtons isKeyboardHidden={isKeyboardHidden} />
      <SlidersMainMap bottomSheetRef={bottomSheetRef} a2AVehicleCardRef={a2AVehicleCardRef} />
      {isKeyboardHidden && <ParkingSlider bottomSheetRef={bottomSheetRef} />}
      <Loader visible={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
