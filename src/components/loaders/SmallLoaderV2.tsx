import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useLabels } from '../text/labels';

/** A small spinner in the middle of a button or a card. */
export function SmallLoaderV2({ color = 'white' }: { color?: string }) {
  const label = useLabels();
  return (
    <View style={styles.box}>
      <ActivityIndicator size="small" color={color} accessibilityLabel={label('loading')} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1, justifyContent: 'center', alignItems: 'center' } });
