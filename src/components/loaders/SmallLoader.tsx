import { StyleSheet, View } from 'react-native';

import { colors } from '../../core/palette';
import { Spinner } from './Spinner';

/** Fills a screen whose content is still loading. */
export const SmallLoader = () => (
  <View style={styles.page}>
    <Spinner size="large" color={colors().primary} style={styles.spinner} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  spinner: { marginTop: 50 },
});
