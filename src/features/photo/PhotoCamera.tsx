import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CameraMask, labelsWith, TavroText, UnAuthoriezedCameraScreen } from '../../components';
import { Camera, type CameraHandle, type StillPhoto } from '../../platform/camera';
import { useCameraPermission } from '../permissions/useCameraPermission';
import { CameraBackArrow } from './CameraBackArrow';

const useLabels = labelsWith({ shutter: { en: 'Take the picture', he: 'צילום', es: 'Hacer la foto' } });

interface PhotoCameraProps {
  title: string;
  /** The size of the frame, as shares of the window. */
  width: number;
  height: number;
  flash?: boolean;
  /** Whether customers photograph their own face. The frame is oval then. */
  isSelfie?: boolean;
  /** The last picture is being sent, so the camera rests. */
  isBusy?: boolean;
  /** Whether the ride is over already. Without a camera the way back then leads to its rating. */
  isAfterRide?: boolean;
  onPhoto: (photo: StillPhoto) => void;
  /** Lies over the camera's picture. */
  children?: ReactNode;
}

/** A whole page for taking one picture. The camera runs only while the page is in front. */
export function PhotoCamera(props: PhotoCameraProps) {
  const { title, width, height, flash, isSelfie = false, isBusy = false, isAfterRide, onPhoto, children } = props;
  const isAllowed = useCameraPermission();
  const isFocused = useIsFocused();
  const camera = useRef<CameraHandle>(null);
  const [isReady, setReady] = useState(false);
  const label = useLabels();
  useFocusEffect(useCallback(() => () => setReady(false), []));

  if (isAllowed === false) return <UnAuthoriezedCameraScreen endRide={isAfterRide} />;

  const take = async () => {
    setReady(false);
    try {
      onPhoto(await camera.current!.takePhoto());
    } catch (error) {
      console.warn('No picture was taken', error);
      setReady(true);
    }
  };

  return (
    <View style={styles.page}>
      {isAllowed && isFocused && !isBusy && (
        <Camera ref={camera} facing={isSelfie ? 'front' : 'back'} flash={flash} onReady={() => setReady(true)} />
      )}
      <CameraMask width={width} height={height} isOval={isSelfie} />
      <CameraBackArrow />
      <TavroText accessibilityRole="header" style={styles.title}>
        {title}
      </TavroText>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label('shutter')}
        disabled={!isReady}
        onPress={take}
        style={[styles.ring, !isReady && styles.waiting]}
      >
        <View style={styles.shutter} />
      </TouchableOpacity>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: 'black' },
  title: { position: 'absolute', top: '13%', left: 30, right: 30, fontSize: 18, color: 'white', textAlign: 'center' },
  ring: {
    position: 'absolute',
    bottom: '5%',
    alignSelf: 'center',
    padding: 5,
    borderWidth: 3,
    borderRadius: 50,
    borderColor: 'white',
  },
  waiting: { opacity: 0.4 },
  shutter: { width: 56, height: 56, borderRadius: 28, backgroundColor: 'white' },
});
