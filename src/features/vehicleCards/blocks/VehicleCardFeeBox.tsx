import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { TavroText } from '../../../components';
import { hairline } from '../../../core/ink';
import { deviceSize, hp } from '../../../core/sizes';
import type { VehicleDetails } from '../../../store';

type Text = string | number | undefined;

const Fee = ({ price, description }: { price: Text; description: Text }) => (
  <View style={styles.half} accessible accessibilityLabel={`${price ?? ''} ${description ?? ''}`}>
    <TavroText fontWeight="600" style={styles.price}>
      {price}
    </TavroText>
    <TavroText style={styles.description}>{description}</TavroText>
  </View>
);

/** The two prices that decide. The minimum stands on the left in every language. */
export function VehicleCardFeeBox({ item: { pricing } }: { item: VehicleDetails }) {
  const { height } = useWindowDimensions();
  return (
    <View style={styles.row}>
      <Fee price={pricing?.minimumPrice} description={pricing?.minimumPriceDescription} />
      <View style={[styles.divider, { height: deviceSize(height) === 'small' ? 36 : 46 }]} />
      <Fee price={pricing?.ratePrice} description={pricing?.ratePriceDescription} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: hp(0.9) },
  half: { flex: 1, alignItems: 'center' },
  divider: { width: 1, backgroundColor: hairline },
  price: { fontSize: 18, textAlign: 'center' },
  description: { fontSize: 12, textAlign: 'center' },
});
