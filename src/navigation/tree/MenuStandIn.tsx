import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { ScrollView, StyleSheet } from 'react-native';

import { TavroText } from '../../components/TavroText';
import { Actions } from '../service';

/** Names the pages around the map until the menu is built. */
export const MenuStandIn = ({ navigation, state }: DrawerContentComponentProps) => (
  <ScrollView contentContainerStyle={styles.list}>
    <TavroText style={styles.entry} onPress={() => navigation.closeDrawer()}>
      Close
    </TavroText>
    {state.routeNames.slice(2).map((name) => (
      <TavroText key={name} style={styles.entry} onPress={() => Actions.navigateTo(name, { gotFromMenu: true })}>
        {name}
      </TavroText>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { padding: 30 },
  entry: { fontSize: 18, paddingVertical: 10 },
});
