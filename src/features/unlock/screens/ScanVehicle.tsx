import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CameraMask, IconButton, Loader, PopupsOfTable, TavroText, useTexts } from '../../../components';
import { useDebounced } from '../../../components/useDebounced';
import { legacyIcons } from '../../../icons';
import { resetMenu } from '../../../navigation/service/resetMenu';
import { Camera } from '../../../platform/camera';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { showExpiredPopup } from '../../arrival/hold/holdActions';
import { openBlutoothFailurePopup, takeAnotherEbikePopup } from '../../bikeLock/ebikePopups';
import { useCameraPermission } from '../../permissions/useCameraPermission';
import { reportClick } from '../../reports/report';
import { CameraButton } from '../CameraButton';
import { KeypadButton } from '../KeypadButton';
import { displayVehicleNotAvailablePopup, showHideSubmitQrCodePopup } from '../scanFlags';
import { reservePopups, unlockPopups, vehicleTaken } from '../scanPopups';
import { UnAuthScreen } from '../UnAuthScreen';
import { useVehicleCode } from '../useVehicleCode';
import { VehiclePictures } from '../VehiclePictures';

/** A code that led nowhere stays in view: it isn't asked about again at once. */
const REST = 2000;

/** Reads the code on a vehicle, to open the reserved one or to find one to reserve. */
export default function ScanVehicle() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { top, bottom } = useSafeAreaInsets();
  const isAllowed = useCameraPermission();
  const isFocused = useIsFocused();
  const [isReady, setReady] = useState(false);
  const [torch, setTorch] = useState(false);
  const isLoading = useAppSelector(({ unlockVehicle }) => unlockVehicle.isLoading);
  const { submit, isUnlocking } = useVehicleCode(true);
  const popups = isUnlocking ? unlockPopups : reservePopups;
  const isAsking = useAppSelector((state) => [...Object.values(popups), vehicleTaken].some((one) => one.isOpen(state)));

  useEffect(() => {
    // What an earlier code led to says nothing now.
    for (const close of [showHideSubmitQrCodePopup, displayVehicleNotAvailablePopup]) dispatch(close(false));
    dispatch(openBlutoothFailurePopup(false));
    dispatch(takeAnotherEbikePopup(false));
    return () => void dispatch(showExpiredPopup(true));
  }, [dispatch]);

  const isResting = useRef(false);
  const goOn = useDebounced(() => {
    isResting.current = false;
  }, REST);
  const read = async (code: string) => {
    if (isUnlocking) reportClick('scan unlock QR Vehicle', 'no token contact Pelmar');
    if (isResting.current || isAsking || (isUnlocking && !getState().db.user)) return;
    isResting.current = true;
    await submit(code);
    goOn();
  };

  return (
    <View style={styles.page}>
      {isAllowed === false ? (
        <UnAuthScreen isUnlocking={isUnlocking} />
      ) : (
        <>
          {isAllowed && isFocused && <Camera torch={torch} onReady={() => setReady(true)} onCode={read} />}
          <CameraMask width={0.8} height={0.36} />
          <View style={styles.head}>
            <TavroText fontWeight="bold" accessibilityRole="header" style={styles.title}>
              {text('scan_bike_qr_header_title_v2')}
            </TavroText>
            <VehiclePictures isUnlocking={isUnlocking} />
          </View>
          <View style={[styles.buttons, { bottom: bottom + 30 }]}>
            <KeypadButton isUnlocking={isUnlocking} />
            <CameraButton
              xml={legacyIcons.flashLight()}
              name={text('scan_bike_qr_turn_on_flash_v2')}
              accessibilityRole="switch"
              aria-checked={torch}
              disabled={!isReady}
              onPress={() => setTorch(!torch)}
            />
          </View>
        </>
      )}
      <IconButton
        name="back"
        xml={legacyIcons.arrowLeft('#ffffff')}
        onPress={() => dispatch(resetMenu())}
        style={[styles.back, { top: top + 16 }]}
      />
      <PopupsOfTable popups={popups} known={undefined} />
      <Loader visible={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: 'black' },
  back: { position: 'absolute', left: 12, padding: 16 },
  // Right above the camera's frame.
  head: { position: 'absolute', bottom: '70%', left: 30, right: 30, gap: 16 },
  title: { fontSize: 18, color: 'white', textAlign: 'center' },
  buttons: { position: 'absolute', left: 20, right: 20, flexDirection: 'row', justifyContent: 'space-evenly' },
});
