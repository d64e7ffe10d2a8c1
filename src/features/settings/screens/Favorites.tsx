import { FlatList, StyleSheet, View } from 'react-native';

import { HorizontalDivider, SceneHeader, TavroText, useSide, useTexts } from '../../../components';
import { useAppSelector } from '../../../store';

/** The customer's favourite places. */
export default function Favorites() {
  const text = useTexts();
  const side = useSide();
  const favorites = useAppSelector((state) => state.favorites.favorites);
  return (
    <>
      <SceneHeader title="settings_favorite" />
      <FlatList
        data={favorites.filter(({ id }) => id !== undefined)}
        keyExtractor={({ id }, index) => String(id ?? index)}
        contentContainerStyle={styles.list}
        ItemSeparatorComponent={HorizontalDivider}
        ListEmptyComponent={<TavroText style={styles.none}>{text('favorites_empty')}</TavroText>}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <TavroText style={[styles.title, side]}>{item.title}</TavroText>
            <TavroText style={side}>{item.subtitle}</TavroText>
          </View>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { padding: 24 },
  row: { paddingVertical: 12 },
  title: { fontSize: 16 },
  none: { textAlign: 'center', marginTop: 40 },
});
