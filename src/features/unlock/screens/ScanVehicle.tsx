import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CameraMask, Loader, SvgMarkup, useTexts } from '../../../components';
import { PopupsOfTable } from '../../../components/popups/PopupsOfTable';
import { TavroText } from '../../../components/TavroText';
import { useDebounced } from '../../../components/useDebounced';
import { legacyIcons, mark } from '../../../icons';
import { line } from '../../../icons/draw';
import { Actions } from '../../../navigation/service';
import { Camera } from '../../../platform/camera';
import { useAppSelector } from '../../../store';
import { CameraBackArrow } from '../../damageReport/CameraBackArrow';
import { useCameraPermission } from '../../session/useCameraPermission';
import { scanPopups } from '../scanPopups';
import { useVehicleCode } from '../useVehicleCode';

/** A code that led nowhere stays in view: it isn't asked about again at once. */
const REST = 2000;

const keypad = mark(
  '44 44',
  line('M8 13H36V31H8zM13 18H14M19 18H20M25 18H26M31 18H32M13 23H14M31 23H32M18 26.5H26', '#FFFFFF', 2),
)();

/** Reads the code on a vehicle, to open the reserved one or to find one to reserve. */
export default function ScanVehicle() {
  const text = useTexts();
  const { bottom } = useSafeAreaInsets();
  const isAllowed = useCameraPermission();
  const isFocused = useIsFocused();
  const [isReady, setReady] = useState(false);
  const [torch, setTorch] = useState(false);
  const { isLoading, displayAvailablePopup, displaySubmitQrPopup } = useAppSelector((state) => state.unlockVehicle);
  const { submit, isUnlocking } = useVehicleCode(true);

  const isResting = useRef(false);
  const goOn = useDebounced(() => {
    isResting.current = false;
  }, REST);
  const isAnswered = !displayAvailablePopup && !displaySubmitQrPopup;
  const read = async (code: string) => {
    if (isResting.current || !isAnswered) return;
    isResting.current = true;
    await submit(code);
    goOn();
  };

  const typeCode = () => Actions.navigateTo(isUnlocking ? 'unlockVehicleNumber' : 'reserveVehicleWithNumber');
  return (
    <View style={styles.page}>
      {isAllowed && isFocused && <Camera torch={torch} onReady={() => setReady(true)} onCode={read} />}
      <CameraMask width={0.8} height={0.36} />
      <CameraBackArrow />
      <TavroText fontWeight="bold" accessibilityRole="header" style={styles.title}>
        {text(isAllowed === false ? 'camera_not_authorized' : 'scan_bike_qr_header_title_v2')}
      </TavroText>
      <View style={[styles.buttons, { bottom: bottom + 30 }]}>
        {isAllowed && (
          <TouchableOpacity
            accessibilityRole="switch"
            aria-checked={torch}
            disabled={!isReady}
            onPress={() => setTorch(!torch)}
            style={styles.button}
          >
            <SvgMarkup xml={legacyIcons.flashLight('#ffffff')} />
            <TavroText style={styles.caption}>{text('scan_bike_qr_turn_on_flash_v2')}</TavroText>
          </TouchableOpacity>
        )}
        <TouchableOpacity accessibilityRole="button" onPress={typeCode} style={styles.button}>
          <SvgMarkup xml={keypad} />
          <TavroText style={styles.caption}>{text('scan_bike_qr_insert_code_v2')}</TavroText>
        </TouchableOpacity>
      </View>
      <PopupsOfTable popups={scanPopups} known={undefined} isInFront={isFocused} />
      <Loader visible={isLoading && isFocused} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: 'black' },
  title: { position: 'absolute', top: '16%', left: 30, right: 30, fontSize: 18, color: 'white', textAlign: 'center' },
  buttons: { position: 'absolute', left: 20, right: 20, flexDirection: 'row', justifyContent: 'space-evenly' },
  button: { alignItems: 'center', gap: 6, minWidth: 110 },
  caption: { fontSize: 13, color: 'white', textAlign: 'center' },
});
