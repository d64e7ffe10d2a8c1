import { Image } from 'expo-image';

import { cardBrandImages } from './cardBrandImages';

interface CardBrandProps {
  /** The brand's name, as the server calls it. */
  source?: string;
  isActive?: boolean;
}

/** The look of a card, by its brand. */
export function CardBrand({ source = '', isActive = true }: CardBrandProps) {
  const images = cardBrandImages[source] ?? cardBrandImages.other;
  const { source: image, style } = images[isActive ? 'active' : 'inactive'];
  return <Image source={image} style={style} accessibilityLabel={source} />;
}
