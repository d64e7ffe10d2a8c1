import { StyleSheet, View } from 'react-native';

import { SkeletonPlaceholder } from '../../../components';
import { hairline } from '../../../core/ink';
import { hp, wp } from '../../../core/sizes';
import { CardFrame } from './CardFrame';

const bar = (width: number, height: number) => ({ width: wp(width), height, borderRadius: 5 });

const Fee = () => (
  <View style={styles.fee}>
    <SkeletonPlaceholder style={bar(7, 10)} />
    <SkeletonPlaceholder style={bar(11.5, 16)} />
    <SkeletonPlaceholder style={bar(25.5, 10)} />
  </View>
);

/** Holds the card's place until its vehicle has loaded. */
export const VehicleCardSkeleton = () => (
  <CardFrame
    color="#d8dee8"
    picture={<SkeletonPlaceholder style={[styles.picture, styles.faint]} />}
    head={
      <View style={styles.head}>
        <SkeletonPlaceholder style={[bar(45, 18), styles.faint]} />
        <SkeletonPlaceholder style={[bar(30, 18), styles.faint]} />
      </View>
    }
  >
    <View style={styles.address}>
      <SkeletonPlaceholder style={bar(18.7, 12)} />
      <SkeletonPlaceholder style={bar(65, 12)} />
    </View>
    <View style={styles.fees}>
      <Fee />
      <View style={styles.divider} />
      <Fee />
    </View>
  </CardFrame>
);

const styles = StyleSheet.create({
  faint: { opacity: 0.25 },
  picture: { width: wp(48), height: hp(10.8), borderRadius: 5, marginTop: 16, marginHorizontal: -8 },
  head: { height: hp(12.3) + 12, justifyContent: 'flex-end', gap: 8, padding: 20, paddingBottom: 14 },
  address: { height: 50, justifyContent: 'center', gap: 8, paddingHorizontal: 20 },
  fees: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  fee: { flex: 1, alignItems: 'center', gap: 6 },
  divider: { width: 1, height: 46, backgroundColor: hairline },
});
