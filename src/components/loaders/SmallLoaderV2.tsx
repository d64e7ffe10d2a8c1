import { StyleSheet, View } from 'react-native';

import { Spinner } from './Spinner';

/** A small spinner in the middle of a button or a card. */
export const SmallLoaderV2 = ({ color = 'white' }: { color?: string }) => (
  <View style={styles.box}>
    <Spinner color={color} />
  </View>
);

const styles = StyleSheet.create({ box: { flex: 1, justifyContent: 'center', alignItems: 'center' } });
