import { StyleSheet, View } from 'react-native';

import { conf } from '../../core/editions';
import { SkeletonPlaceholder } from '../loaders/SkeletonPlaceholder';
import { SmallLoader } from '../loaders/SmallLoader';
import { SmallLoaderV2 } from '../loaders/SmallLoaderV2';
import { Piece } from './Piece';

export const LoadingPieces = () => (
  <>
    <Piece name="SkeletonPlaceholder" style={styles.gap}>
      <SkeletonPlaceholder style={styles.card} />
      <SkeletonPlaceholder style={styles.line} />
      <SkeletonPlaceholder style={[styles.line, styles.short]} />
    </Piece>
    <Piece name="SmallLoader, SmallLoaderV2" style={styles.row}>
      <View style={styles.box}>
        <SmallLoader />
      </View>
      <View style={[styles.box, { backgroundColor: conf.colors.button }]}>
        <SmallLoaderV2 />
      </View>
    </Piece>
  </>
);

const styles = StyleSheet.create({
  gap: { gap: 10 },
  card: { height: 110, borderRadius: 20 },
  line: { height: 14, borderRadius: 7 },
  short: { width: '60%' },
  row: { flexDirection: 'row', gap: 12 },
  box: { flex: 1, height: 130, borderRadius: 20, overflow: 'hidden' },
});
