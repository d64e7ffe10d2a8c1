import { useContext, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Loader } from '../../../components';
import { AppContext, type BottomSheetHandle } from '../../../navigation/appContext';
import { useAppSelector } from '../../../store';
import { useAppStateRoad } from '../../session/wholeApp/useAppStateRoad';
import { useBackButton } from '../../session/wholeApp/useBackButton';
import { useOpenedNotifications } from '../../session/wholeApp/useOpenedNotifications';
import { useReviewPoll } from '../../session/wholeApp/useReviewPoll';
import { SlidersMainMap } from '../../vehicleCards/SlidersMainMap';
import { HeaderMain } from '../home/HeaderMain';
import { MapButtons } from '../home/MapButtons';
import { useKeyboardHidden } from '../home/useKeyboardHidden';
import { ParkingSlider } from '../parkings/ParkingSlider';
import { V2Map } from '../vehicleMap/V2Map';

/** Looks at touches that nothing else takes, and takes none. */
function leaveKeyboard() {
  Keyboard.dismiss();
  return false;
}

/** The home screen. It stays while others lie over it, so it also answers for the whole app. */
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
