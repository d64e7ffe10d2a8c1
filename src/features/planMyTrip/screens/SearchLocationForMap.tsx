import { useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import {
  HorizontalDivider,
  IconWithText,
  SceneHeader,
  SearchBox,
  SmallLoader,
  TavroText,
  useLanguage,
  useSide,
  useTexts,
} from '../../../components';
import { colorsV2 } from '../../../core/palette';
import { isRtl } from '../../../core/rtl';
import { appIcons, tripIcons } from '../../../icons';
import { useAppDispatch, useAppSelector } from '../../../store';
import { AutoCompleteItem } from '../../map/address/AutoCompleteItem';
import { frameless } from '../form/formLook';
import {
  addressChanged,
  addressSelected,
  dropLookUps,
  fetchAllFavorites,
  getAllRecentPlaces,
  initSetLocationReducer,
  type ChosenPlace,
  type PlaceRecord,
} from '../place/placeActions';
import { useSuggestions } from '../place/useSuggestions';

interface SearchLocationParams {
  /** Called with the chosen place, to open the next page over this one. */
  callback?: (place: ChosenPlace) => void;
}

/** Searches an address for another page, or offers recent places. */
export default function SearchLocationForMap({ params }: { params?: SearchLocationParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const side = useSide();
  const term = useAppSelector(({ locations }) => locations.searchTerm);
  const { recent, recentLoading } = useAppSelector(({ locationTab }) => locationTab);
  const suggestions = useSuggestions() as PlaceRecord[];
  const [isFocused, setFocused] = useState(false);

  useEffect(() => {
    dispatch(initSetLocationReducer());
    dispatch(fetchAllFavorites());
    dispatch(getAllRecentPlaces());
    return dropLookUps;
  }, [dispatch]);

  const isSuggested = suggestions.length > 0;
  // The customer's own position is left out, since it has no address.
  const places = isSuggested ? suggestions : (recent.filter(({ address }) => address) as unknown as PlaceRecord[]);
  const choose = (place: PlaceRecord) =>
    dispatch(addressSelected(place, (_error, chosen) => params?.callback?.(chosen)));

  return (
    <>
      <SceneHeader title="set_locaiton_title" />
      <SearchBox
        value={term}
        icon="magnifyingGlass"
        path={appIcons}
        svgColors={{ colorA: colorsV2().text, colorB: 'none' }}
        placeholder={text('set_location_search_box_hint')}
        selectedLanguage={language}
        onChangeText={(typed) => dispatch(addressChanged(typed))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.box, { borderColor: isFocused ? colorsV2().text : colorsV2().subtitle }]}
        inputStyle={frameless}
      />
      <FlatList
        data={places}
        keyExtractor={({ id }, index) => `${id} ${index}`}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={HorizontalDivider}
        ListHeaderComponent={
          isSuggested ? null : (
            <TavroText accessibilityRole="header" fontWeight="600" style={[styles.tab, side]}>
              {text('set_location_tab2_title')}
            </TavroText>
          )
        }
        ListEmptyComponent={
          recentLoading ? null : (
            <IconWithText
              icon={{ name: 'newRecentClock', svgs: tripIcons, width: 24, height: 24, fill: '#1f1f68' }}
              iconStyle={styles.center}
              text={text('set_location_not_recent')}
              textStyle={styles.nothing}
              style={styles.empty}
            />
          )
        }
        ListFooterComponent={recentLoading ? <SmallLoader /> : null}
        renderItem={({ item }) => (
          <AutoCompleteItem
            item={item}
            isRtl={isRtl(language)}
            iconLeft={isSuggested ? undefined : 'newRecentClockNew'}
            rowStyle={isRtl(language) && styles.reversed}
            onItemSelected={() => choose(item)}
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  box: { margin: 20 },
  tab: { marginHorizontal: 20, marginBottom: 8, fontSize: 14 },
  reversed: { flexDirection: 'row-reverse' },
  center: { alignItems: 'center', marginBottom: 12 },
  nothing: { textAlign: 'center' },
  empty: { marginTop: 80 },
});
