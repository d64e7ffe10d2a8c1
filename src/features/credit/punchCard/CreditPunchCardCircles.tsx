import { StyleSheet, View } from 'react-native';

import { useLanguage } from '../../../components';
import { isMain } from '../../../core/editions';
import { androidFlexDirection } from '../../../core/rtl';
import { calcSizeFixed } from '../../../core/sizes';
import { CreditPunchCardCircle } from './CreditPunchCardCircle';

/** The size of the large circles: five of them fit into a row, also on small phones. */
const LARGE = Math.min(53, calcSizeFixed(53));
const SMALL = Math.min(44, calcSizeFixed(44));
const rows = isMain ? [[1, 2, 3, 4]] : [[1, 2, 3, 4], [5, 6, 7, 8]]; // prettier-ignore

/** The rides of a card and the gift behind them, `num` of them collected. */
export function CreditPunchCardCircles({ num = 0 }: { num?: number }) {
  const flexDirection = androidFlexDirection(useLanguage());
  return (
    <View style={[styles.all, { flexDirection }]}>
      <View style={styles.rides}>
        {rows.map((row) => (
          <View key={row[0]} style={[styles.row, { flexDirection }]}>
            {row.map((index) => (
              <CreditPunchCardCircle key={index} index={index} isDone={index <= num} size={isMain ? LARGE : SMALL} />
            ))}
          </View>
        ))}
      </View>
      <CreditPunchCardCircle isFreeRide size={LARGE} />
    </View>
  );
}

const styles = StyleSheet.create({
  all: { alignItems: 'center', gap: 6 },
  rides: { flex: 1, gap: 8 },
  row: { justifyContent: 'space-between' },
});
