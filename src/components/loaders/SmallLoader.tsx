import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { colors } from '../../core/palette';
import { useLabels } from '../text/labels';

/** Fills a screen whose content is still loading. */
export function SmallLoader() {
  const label = useLabels();
  return (
    <View style={styles.page}>
      <ActivityIndicator
        size="large"
        color={colors().primary}
        accessibilityLabel={label('loading')}
        style={styles.spinner}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  spinner: { marginTop: 50 },
});
