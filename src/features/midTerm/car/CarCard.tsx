import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { TavroText, useSide, useTexts } from '../../../components';
import { hairline, ink } from '../../../core/ink';
import { wp } from '../../../core/sizes';
import type { RootState } from '../../../store';
import { tavroCar } from '../pictures';

export type MidTermCarItem = RootState['midTermReducer']['carList'][number];

/** A car that can be rented, with its price for the whole time. */
export function CarCard({ car, onPress }: { car: MidTermCarItem; onPress: () => void }) {
  const text = useTexts();
  const side = useSide();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={`rental ${car.vehicleid}`}
      onPress={onPress}
      style={styles.card}
    >
      {car.image ? (
        <Image source={car.image} accessibilityLabel="" contentFit="contain" style={styles.picture} />
      ) : (
        <SvgXml xml={tavroCar} width={110} height={60} />
      )}
      <View style={styles.facts}>
        <TavroText numberOfLines={1} style={side}>
          {car.brand}
        </TavroText>
        <TavroText fontWeight="bold" style={side}>
          {car.category}
        </TavroText>
        <View style={styles.line} />
        <TavroText numberOfLines={1} style={styles.days}>
          {`${text('mid_term_car_card_price_for')} ${car.days} ${text('mid_term_car_card_price_for_days')}`}
        </TavroText>
        <TavroText fontWeight="600" style={styles.price}>
          {car.price}
        </TavroText>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    width: wp(80),
    minHeight: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 14,
    backgroundColor: 'white',
    boxShadow: '0 3px 8px rgba(31, 31, 104, 0.15)',
  },
  picture: { width: 110, height: 60 },
  facts: { flex: 1 },
  line: { height: 1, marginVertical: 4, backgroundColor: hairline },
  days: { fontSize: 11, color: ink.quiet, textAlign: 'right' },
  price: { fontSize: 15, color: ink.link, textAlign: 'right' },
});
