import { useIsFocused } from '@react-navigation/native';
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CameraMask, Loader, SvgMarkup, UnAuthoriezedCameraScreen, useLabels } from '../../components';
import { TavroText } from '../../components/TavroText';
import { showCustomMessage } from '../../core/messages';
import { Camera, type CameraHandle, type StillPhoto } from '../../platform/camera';
import { useCameraPermission } from '../session/position/useCameraPermission';

interface ViewfinderProps {
  title: string;
  /** The outline into which the vehicle is to fit. */
  outline: string;
  /** The frame's share of the window's height. */
  frame: number;
  onPhoto: (photo: StillPhoto) => void;
  /** What stands on top. */
  children?: ReactNode;
}

function Viewfinder({ title, outline, frame, onPhoto, children }: ViewfinderProps) {
  const label = useLabels();
  const insets = useSafeAreaInsets();
  const camera = useRef<CameraHandle>(null);
  const [isReady, setReady] = useState(false);

  const takePhoto = async () => {
    setReady(false);
    try {
      onPhoto(await camera.current!.takePhoto());
    } catch (error) {
      console.warn('No photo', error);
      showCustomMessage(error);
      setReady(true);
    }
  };

  return (
    <>
      <Camera ref={camera} flash onReady={() => setReady(true)} />
      <CameraMask width={0.8} height={frame} />
      <View pointerEvents="none" style={styles.outline}>
        <SvgMarkup xml={outline} />
      </View>
      <View pointerEvents="box-none" style={[styles.top, { paddingTop: insets.top + 16 }]}>
        {children}
        <TavroText style={styles.title}>{title}</TavroText>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label('takePhoto')}
        disabled={!isReady}
        onPress={takePhoto}
        style={[styles.shutter, { bottom: insets.bottom + 30, opacity: isReady ? 1 : 0.4 }]}
      />
    </>
  );
}

interface EndPhotoCameraProps extends ViewfinderProps {
  /** The photo is on its way. */
  isBusy?: boolean;
  /** Without the camera the way back leads to the rating, since the ride is over already. */
  isAfterRide?: boolean;
}

/** Takes the photo of a parked vehicle. */
export function EndPhotoCamera({ isBusy = false, isAfterRide, ...viewfinder }: EndPhotoCameraProps) {
  const isFocused = useIsFocused();
  const isAllowed = useCameraPermission();
  if (isAllowed === false) return <UnAuthoriezedCameraScreen endRide={isAfterRide} />;
  return (
    <View style={styles.page}>
      {isAllowed && isFocused && !isBusy && <Viewfinder {...viewfinder} />}
      <Loader visible={isBusy && isFocused} />
    </View>
  );
}

const SHUTTER = 70;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'rgba(12, 12, 39, 0.85)' },
  outline: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  top: { paddingHorizontal: 20 },
  title: { marginTop: 16, fontSize: 24, lineHeight: 32, color: 'white', textAlign: 'center' },
  shutter: {
    position: 'absolute',
    alignSelf: 'center',
    width: SHUTTER,
    height: SHUTTER,
    borderRadius: SHUTTER / 2,
    borderWidth: 4,
    borderColor: '#d0d0dc',
    backgroundColor: 'white',
  },
});
