import { StyleSheet, View } from 'react-native';

import { IconButton } from '../../components';
import { LoadFailure } from '../../components/loaders/Loaded';
import { conf } from '../../core/editions';
import { legacyIcons } from '../../icons';
import { Actions } from '../service';

/** Shown in place of a page that fails: offers another try, and the way back to the map. */
export const PageFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.page}>
    <LoadFailure onRetry={onRetry} />
    <IconButton name="back" xml={legacyIcons.arrowLeft(conf.colors.textColor)} onPress={() => Actions.main()} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
