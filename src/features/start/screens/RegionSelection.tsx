import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { hairline } from '../../../core/ink';
import { colorsV2 } from '../../../core/palette';
import { androidFlexDirection } from '../../../core/rtl';
import { REGION_SELECTION } from '../../../navigation/routes';
import { Actions, reset } from '../../../navigation/service';
import { GeneralActionTypes, useAppDispatch, useAppSelector, type Region } from '../../../store';
import { selectYourRegion } from '../regions';

const names: Record<number, string> = {
  3: 'Ostrel',
  4: 'Quenza',
  6: 'Varnholt',
  7: 'Kelvrau',
  8: 'Lunde',
  101: 'Dorvia',
};

/** Asks the newcomer for a region, where the operator has several and the phone has no position. */
export default function RegionSelection() {
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const { regions, locationIsDisable } = useAppSelector((state) => state.mainReducer);
  const language = useLanguage();
  const side = useSide();
  const text = useTexts();

  const choose = (id: number) => {
    // A customer who chooses a region goes on without a position.
    if (!locationIsDisable) dispatch({ type: GeneralActionTypes.TOOGLE_LOCATIONIS_DISABLE });
    dispatch(selectYourRegion(id));
    // Choosing a region ends the splash. When the splash is over already, this page has to open the map itself.
    if (Actions.currentScene() === REGION_SELECTION) reset('main');
  };
  const nameOf = ({ id, name }: Region) => text(`region_name_${id}`, name || names[id] || String(id));

  return (
    <View style={[styles.screen, { paddingTop: top + 48, paddingBottom: bottom }]}>
      <TavroText fontWeight={600} style={[styles.title, side, { color: colorsV2().text }]}>
        {text('region_selection_title', 'Where would you like to start?')}
      </TavroText>
      <FlatList
        data={regions}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <Pressable
            accessibilityRole="button"
            onPress={() => choose(item.id)}
            style={({ pressed }) => [
              styles.row,
              { flexDirection: androidFlexDirection(language) },
              pressed && styles.pressed,
            ]}
          >
            <TavroText style={[styles.name, { color: colorsV2().text }]}>{nameOf(item)}</TavroText>
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 24 },
  title: { fontSize: 22, marginBottom: 24 },
  row: { minHeight: 56, alignItems: 'center', borderBottomWidth: 1, borderColor: hairline },
  name: { fontSize: 16 },
  pressed: { opacity: 0.5 },
});
