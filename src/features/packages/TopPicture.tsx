import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { TavroText, useLanguage, useSide } from '../../components';
import type { Picture } from '../../components/popups/popupTable';
import { isRtl } from '../../core/rtl';

interface TopPictureProps {
  picture: Picture;
  title: string;
  isCentered?: boolean;
  isLow?: boolean;
  color: string;
}

/** A picture as wide as the page, with a title over it. */
export function TopPicture({ picture, title, isCentered = false, isLow = false, color }: TopPictureProps) {
  const side = useSide();
  const isMirrored = isRtl(useLanguage()) && !isCentered;
  return (
    <View style={[styles.box, isLow && styles.low]}>
      <Image
        source={picture.source}
        contentFit="cover"
        contentPosition="bottom"
        accessibilityLabel=""
        style={[StyleSheet.absoluteFill, isMirrored && styles.mirrored]}
      />
      <TavroText
        accessibilityRole="header"
        fontWeight="600"
        style={[styles.title, isCentered ? styles.centered : side, { color }]}
      >
        {title}
      </TavroText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 150, padding: 20 },
  low: { height: 92, padding: 14 },
  mirrored: { transform: [{ scaleX: -1 }] },
  title: { fontSize: 20, lineHeight: 27 },
  centered: { textAlign: 'center' },
});
