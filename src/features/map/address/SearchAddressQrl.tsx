import { useEffect } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { HorizontalDivider, SearchBox, useLanguage, useTexts } from '../../../components';
import { useDebounced } from '../../../components/useDebounced';
import { conf } from '../../../core/editions';
import { isRtl } from '../../../core/rtl';
import { appIcons } from '../../../icons';
import { useAppDispatch, useAppSelector, type AddressSuggestion } from '../../../store';
import { addressChanged, addressSelected, fetchAutoComplete, setAddressQRL } from '../vehicleMap/addressActions';
import { AutoCompleteItem } from './AutoCompleteItem';

const PAUSE = 800;
const LONG_ENOUGH = 3;

/** A box to search an address, to which the map then moves. */
export function SearchAddressQrl() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const { searchTerm, searchResult, selectedAddress } = useAppSelector(({ v2MapReducer }) => v2MapReducer);
  const suggest = useDebounced(() => dispatch(fetchAutoComplete()), PAUSE);
  useEffect(() => {
    if (searchTerm.length >= LONG_ENOUGH) suggest();
  }, [searchTerm, suggest]);

  const choose = (suggestion: AddressSuggestion) => {
    Keyboard.dismiss();
    dispatch(addressSelected(suggestion));
    dispatch(setAddressQRL(suggestion.fullAddress));
    dispatch(addressChanged(''));
    dispatch(fetchAutoComplete());
  };

  const suggestions = Array.isArray(searchResult) ? searchResult : [];
  return (
    <View style={styles.place}>
      <SearchBox
        value={searchTerm}
        placeholder={selectedAddress || text('set_location_search_box_hint')}
        icon="magnifyingGlass"
        path={appIcons}
        svgType="xml"
        svgColors={{ colorA: conf.colors.textColor, colorB: '#989898' }}
        selectedLanguage={language}
        onChangeText={(words) => dispatch(addressChanged(words))}
        onBlur={Keyboard.dismiss}
        style={styles.box}
      />
      {suggestions.length > 0 && (
        <ScrollView keyboardShouldPersistTaps="always" style={styles.list}>
          {suggestions.map((one) => (
            <View key={one.fullAddress}>
              <AutoCompleteItem
                item={one}
                isRtl={isRtl(language)}
                titleStyle={styles.title}
                subtitleStyle={styles.subtitle}
                onItemSelected={() => choose(one)}
              />
              <HorizontalDivider />
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'stretch', marginHorizontal: 20, marginTop: 4 },
  box: { backgroundColor: 'white' },
  list: {
    maxHeight: 150,
    marginTop: 4,
    borderWidth: 1,
    borderColor: '#dcdcdc',
    borderRadius: 12,
    backgroundColor: 'white',
  },
  title: { fontSize: 12, color: conf.colors.textColor },
  subtitle: { fontSize: 10, color: conf.colors.textColor },
});
