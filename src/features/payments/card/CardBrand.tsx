import { Image } from 'expo-image';

import { cardBrandImages } from './cardBrandImages';

interface CardBrandProps {
  /** The server's name for the brand. */
  source?: string;
  isActive?: boolean;
}

/** The picture of a card's brand. */
export function CardBrand({ source = '', isActive = true }: CardBrandProps) {
  const images = cardBrandImages[source] ?? cardBrandImages.other;
  const { source: image, style } = images[isActive ? 'active' : 'inactive'];
  return <Image source={image} style={style} accessibilityLabel={source} />;
}
