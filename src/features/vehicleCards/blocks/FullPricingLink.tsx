import { StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native';

import { TavroText, useTexts } from '../../../components';
import { deviceSize } from '../../../core/sizes';
import { Actions } from '../../../navigation/service';
import type { VehicleDetails } from '../../../store';

/** Leads from a card to all prices of its vehicle. */
export function FullPricingLink({ item }: { item: VehicleDetails }) {
  const text = useTexts();
  const { height } = useWindowDimensions();
  return (
    <TouchableOpacity
      accessibilityRole="link"
      hitSlop={8}
      onPress={() => Actions.fullPricing({ item })}
      style={[styles.link, { height: deviceSize(height) === 'small' ? 30 : 40 }]}
    >
      <TavroText style={styles.text}>{text('vehicle_card_full_pricing_btn')}</TavroText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  text: { textDecorationLine: 'underline', textAlign: 'center' },
});
