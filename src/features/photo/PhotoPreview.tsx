import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CameraMask } from '../../components';
import { conf } from '../../core/editions';
import type { StillPhoto } from '../../platform/camera';
import { CameraBackArrow } from './CameraBackArrow';
import { PairButton } from './PairButton';

interface PhotoPreviewProps {
  photo: StillPhoto;
  width: number;
  height: number;
  isSelfie?: boolean;
  useText: string;
  againText: string;
  onUse: () => void;
  onAgain: () => void;
}

/** Shows the picture that was just taken, to use it or take another. */
export function PhotoPreview(props: PhotoPreviewProps) {
  const { photo, width, height, isSelfie, useText, againText, onUse, onAgain } = props;
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <Image source={photo.uri} contentFit="cover" accessibilityLabel="" style={StyleSheet.absoluteFill} />
      <CameraMask width={width} height={height} isOval={isSelfie} />
      <CameraBackArrow />
      <View style={[styles.buttons, { bottom: bottom + 30 }]}>
        <PairButton text={againText} onPress={onAgain} isOutlined />
        <PairButton text={useText} onPress={onUse} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: conf.colors.textColor },
  buttons: { position: 'absolute', left: 20, right: 20, flexDirection: 'row', gap: 12 },
});
