import { Image, type ImageProps } from 'expo-image';
import type { ImageStyle } from 'react-native';

interface PopUpImageProps {
  popupImage: ImageProps['source'];
  imageStyle?: ImageStyle;
}

export const PopUpImage = ({ popupImage, imageStyle }: PopUpImageProps) => (
  <Image
    source={popupImage}
    contentFit="contain"
    style={[{ width: 108, height: 83, alignSelf: 'center' }, imageStyle]}
    accessibilityLabel=""
  />
);
