import { StyleSheet, View } from 'react-native';

import { TavroButton } from '../../components';
import { TavroText } from '../../components/TavroText';
import { Actions } from '../service';

/** Holds the map's place until the map is built. */
export default function MapStandIn() {
  return (
    <View style={styles.page}>
      <TavroText fontWeight="semi" style={styles.text}>
        The map comes here.
      </TavroText>
      <TavroButton buttonText="Menu" handleSubmitPress={() => Actions.drawerOpen()} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#E3F0FF' },
  text: { fontSize: 20, marginBottom: 16 },
});
