import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { hp, wp } from '../../../core/sizes';
import type { VehicleDetails } from '../../../store';

export const ModelPicture = ({ item }: { item: VehicleDetails }) => (
  <Image
    source={item.meta?.modelImage}
    accessibilityLabel=""
    priority="high"
    contentFit="contain"
    style={styles.picture}
  />
);

const styles = StyleSheet.create({
  // Ends where the grab bar begins.
  picture: { width: wp(41), height: hp(10.8) },
});
