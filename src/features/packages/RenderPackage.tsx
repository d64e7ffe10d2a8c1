import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { TavroText, useLanguage, useSide, useTexts } from '../../components';
import type { Picture } from '../../components/popups/popupTable';
import { androidFlexDirection } from '../../core/rtl';
import type { CreditPackage } from '../../store';
import { priceText } from './priceText';

export interface PackageLook {
  /** How the text keys for the two amounts begin. */
  words: 'packages' | 'braze_package';
  ground: string;
  /** The colour of the price and of all other texts. */
  color: string;
  /** The colour of the credit. */
  getColor: string;
  /** The colour of an equals sign between the amounts. Without it there is no sign. */
  signColor?: string;
  /** A picture over the lower right corner. */
  corner?: Picture;
}

interface RenderPackageProps {
  offer: CreditPackage;
  look: PackageLook;
  isSelected?: boolean;
  /** Without it the package can't be chosen. */
  onPress?: () => void;
}

/** A package of credit, with its price and the credit that it brings. */
export function RenderPackage({ offer, look, isSelected = false, onPress }: RenderPackageProps) {
  const { words, ground, color, getColor, signColor, corner } = look;
  const text = useTexts();
  const side = useSide();
  const flexDirection = androidFlexDirection(useLanguage());
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'radio'}
      aria-checked={onPress && isSelected}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.card, { backgroundColor: ground, borderColor: isSelected ? color : 'transparent' }]}
    >
      {corner && <Image source={corner.source} accessibilityLabel="" style={[styles.corner, corner.style]} />}
      <View style={[styles.row, { flexDirection }]}>
        <View>
          <TavroText style={[styles.label, side, { color }]}>{text(`${words}_pay_text`)}</TavroText>
          <TavroText style={[styles.amount, { color }]}>{priceText(offer.packAmountWithSymbol)}</TavroText>
        </View>
        {signColor && (
          <TavroText fontWeight="bold" style={[styles.amount, { color: signColor }]}>
            =
          </TavroText>
        )}
        <View>
          <TavroText style={[styles.label, side, { color: getColor }]}>{text(`${words}_get_text`)}</TavroText>
          <TavroText fontWeight="bold" style={[styles.amount, { color: getColor }]}>
            {priceText(offer.creditValueWithSymbol)}
          </TavroText>
        </View>
      </View>
      <TavroText
        numberOfLines={2}
        style={[styles.conditions, corner ? side : styles.middle, { color, paddingRight: corner?.style.width }]}
      >
        {offer.applicationText}
      </TavroText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 3, borderRadius: 18, paddingVertical: 14, paddingHorizontal: 20, gap: 8, overflow: 'hidden' },
  corner: { position: 'absolute', right: 0, bottom: 0 },
  // Two long amounts stand below each other on narrow phones.
  row: { flexWrap: 'wrap', justifyContent: 'space-evenly', alignItems: 'flex-end' },
  label: { fontSize: 14 },
  amount: { fontSize: 28, lineHeight: 38, writingDirection: 'ltr' },
  conditions: { fontSize: 13 },
  middle: { textAlign: 'center' },
});
