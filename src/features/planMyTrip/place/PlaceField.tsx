import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { HorizontalDivider, SearchBox, useLanguage, useTexts } from '../../../components';
import { hairline } from '../../../core/ink';
import { isRtl } from '../../../core/rtl';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { AutoCompleteItem } from '../../map/address/AddressChoice';
import { formLook, frameless } from '../form/formLook';
import {
  addressChanged,
  addressSelected,
  dropLookUps,
  getAllRecentPlaces,
  initSetLocationReducer,
  setLocationToCurrentLocation,
  type PlaceRecord,
} from './placeActions';
import { useSuggestions } from './useSuggestions';

/**
 * Keeps the cursor in the field. In browsers a press would take it away, and the list of suggestions would close before
 * the press counts.
 */
const keepCursor = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() } as object;

interface PlaceFieldProps {
  isFocused?: boolean;
  onFocus?: () => void;
}

/** Asks where the trip begins: an address, a recent place, or the customer's position. */
export function PlaceField({ isFocused, onFocus }: PlaceFieldProps) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const isHebrew = isRtl(language);
  const term = useAppSelector(({ locations }) => locations.searchTerm);
  const recent = useAppSelector(({ locationTab }) => locationTab.recent);
  const suggestions = useSuggestions();
  const [chosen, setChosen] = useState<string>();
  const [isOpen, setOpen] = useState(false);

  useEffect(() => {
    dropLookUps();
    dispatch(initSetLocationReducer());
    dispatch(getAllRecentPlaces());
    return dropLookUps;
  }, [dispatch]);

  const type = (typed: string) => {
    setChosen(undefined);
    if (!typed) dispatch(setLocationToCurrentLocation());
    dispatch(addressChanged(typed));
  };

  const choose = (place: PlaceRecord, name?: string) => {
    if (!place.fullAddress) dispatch(setLocationToCurrentLocation());
    dispatch(addressSelected(place));
    setOpen(false);
    Keyboard.dismiss();
    setChosen(name);
  };

  const pickOnMap = () => {
    setOpen(false);
    Keyboard.dismiss();
    Actions.navigateTo('planMyTripSetLocationOnMap', { callback: setChosen });
  };

  const places = (suggestions.length ? suggestions : recent) as PlaceRecord[];
  return (
    <View>
      <SearchBox
        value={chosen ?? term}
        placeholder={text('set_location_search_hint')}
        selectedLanguage={language}
        onChangeText={type}
        onFocus={() => {
          setOpen(true);
          onFocus?.();
        }}
        onBlur={() => setOpen(false)}
        style={[formLook.field, isFocused && formLook.focused]}
        inputStyle={frameless}
      />
      {isOpen && !!places.length && (
        <View {...keepCursor} style={styles.list}>
          {places.map((place, index) => {
            const isHere = !place.fullAddress;
            const here = text('plan_my_round_trip_your_current_location');
            return (
              <AutoCompleteItem
                key={`${place.id} ${index}`}
                item={place}
                title={isHere ? here : place.address}
                iconLeft={isHere ? 'location' : 'recentClock'}
                isHorizontalDivider={index < places.length - 1}
                isRtl={isHebrew}
                onItemSelected={() => choose(place, isHere ? here : place.title)}
              />
            );
          })}
          {!suggestions.length && (
            <>
              <HorizontalDivider />
              <AutoCompleteItem
                item={{}}
                title={text('set_location_on_map_button')}
                iconLeft="setLocation_europe"
                isHorizontalDivider={false}
                isRtl={isHebrew}
                onItemSelected={pickOnMap}
              />
            </>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: 4, borderRadius: 12, borderWidth: 1, borderColor: hairline, backgroundColor: 'white' },
});
