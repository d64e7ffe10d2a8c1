import { useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { HorizontalDivider, SearchBox, useLanguage, useTexts } from '../../../components';
import type { TextInputProps } from '../../../components/inputs/TextInput';
import { useDebounced } from '../../../components/useDebounced';
import { conf } from '../../../core/editions';
import { showCustomMessage } from '../../../core/messages';
import { isRtl } from '../../../core/rtl';
import { AddressRepository, getLocationByAddress, type AddressRecord, type RegistrationCustomer } from '../../../data';
import { appIcons } from '../../../icons';
import { getState, useAppSelector, type Coordinates } from '../../../store';
import { AutoCompleteItem } from './AddressChoice';

const PAUSE = 800;
const LONG_ENOUGH = 3;

interface Props {
  /** Called with the place of a chosen suggestion. */
  callback?: (place: Coordinates) => void;
  /** With false nothing can be typed, and the caller gives the hint. */
  enabled?: boolean;
  customEnabledPlaceholderCallback?: () => Promise<string | undefined> | void;
  customPlaceHolder?: string;
  /**
   * For callers that keep the text themselves: called with each change, and when a suggestion is chosen. The caller
   * hands the text back.
   */
  customHandleSearchChange?: (text: string) => void;
  customSearchValue?: string;
  customOnResultClicked?: (address: AddressRecord) => void;
  isFocused?: boolean;
  displayResults?: boolean;
  setResultsDisplayed?: (areShown: boolean) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  displayInputIcon?: boolean;
  displayIcon?: boolean;
  isHorizontalDivider?: boolean;
  extraSubtitle?: boolean;
  textContentType?: TextInputProps['textContentType'];
  style?: StyleProp<ViewStyle>;
  searchBoxStyle?: StyleProp<ViewStyle>;
  resultsStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
}

/** A box to type an address, with suggestions below it. */
export function LocationAutocomplete(props: Props) {
  const { callback, enabled = true, customSearchValue, customOnResultClicked, isFocused = true } = props;
  const { displayResults = false, setResultsDisplayed, customHandleSearchChange, onBlur } = props;
  const text = useTexts();
  const rtl = isRtl(useLanguage());
  const customer = useAppSelector(({ onBoardingReducer }) => onBoardingReducer.customer);
  const [typed, setTyped] = useState('');
  const [chosen, setChosen] = useState<string>();
  const [results, setResults] = useState<AddressRecord[]>([]);
  const [placeholder, setPlaceholder] = useState<string>();

  const latest = useRef(0);
  const search = useDebounced(async (words: string) => {
    if (words.length < LONG_ENOUGH) return;
    const question = ++latest.current;
    const isForm = customSearchValue !== undefined;
    const asked = isForm
      ? AddressRepository.getAddressListV2(words, customer as RegistrationCustomer)
      : AddressRepository.getAddressList(words);
    const found = await asked.catch(() => null);
    if (found && question === latest.current) setResults(found);
  }, PAUSE);

  const lastValue = useRef(customSearchValue);
  useEffect(() => {
    if (customSearchValue === undefined || customSearchValue === lastValue.current) return;
    lastValue.current = customSearchValue;
    // The chosen address is shown until the caller's text changes.
    setChosen(undefined);
    search(customSearchValue);
  }, [customSearchValue, search]);

  const askHint = useRef(props.customEnabledPlaceholderCallback);
  const hint = text('set_location_search_hint');
  useEffect(() => {
    if (!enabled) Promise.resolve(askHint.current?.()).then((given) => given && setPlaceholder(given), console.warn);
  }, [enabled]);

  const type = (words: string) => {
    if (customHandleSearchChange) {
      customHandleSearchChange(words);
      return;
    }
    setTyped(words);
    search(words);
  };

  const areShown = results.length > 0 && (!!typed.trim() || (!!customSearchValue?.trim() && isFocused));
  useEffect(() => {
    if (displayResults) setResultsDisplayed?.(areShown);
  }, [areShown, displayResults, setResultsDisplayed]);

  const lookUp = (address: AddressRecord) => {
    getLocationByAddress(null, address).then(({ data }) => callback?.(data), showCustomMessage);
    const { userLat, userLng } = getState().location;
    AddressRepository.getAddressByCoords(userLat, userLng)
      .then(({ fullAddress }) => fullAddress === address.fullAddress)
      .catch(() => false)
      .then((isHere) => setPlaceholder(isHere ? undefined : address.fullAddress));
  };

  const choose = (address: AddressRecord) => {
    latest.current += 1;
    if (customOnResultClicked) {
      customOnResultClicked(address);
      setChosen(address.address);
    } else if (enabled) {
      lookUp(address);
    }
    Keyboard.dismiss();
    setTyped('');
    setResults([]);
  };

  return (
    <View style={props.style}>
      <SearchBox
        value={chosen ?? customSearchValue ?? typed}
        placeholder={props.customPlaceHolder ?? placeholder ?? hint}
        enabled={enabled}
        icon={props.displayInputIcon === false ? undefined : 'locationPin'}
        path={appIcons}
        svgType="xml"
        svgColors={{ colorA: conf.colors.textColor, colorB: '#989898' }}
        selectedLanguage={rtl ? 'he' : 'en'}
        textContentType={props.textContentType}
        onChangeText={type}
        onFocus={props.onFocus}
        onBlur={() => {
          onBlur?.();
          Keyboard.dismiss();
        }}
        style={[{ borderColor: enabled ? conf.colors.textColor : '#9b9b9b' }, props.searchBoxStyle]}
        inputStyle={props.inputStyle}
      />
      {areShown && (
        <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="always" style={[styles.results, props.resultsStyle]}>
          {results.map((address) => (
            <View key={address.id}>
              <AutoCompleteItem
                item={address}
                isRtl={rtl}
                displayIcon={props.displayIcon}
                extraSubtitle={props.extraSubtitle}
                titleStyle={props.titleStyle}
                subtitleStyle={props.subtitleStyle}
                onItemSelected={() => choose(address)}
              />
              {props.isHorizontalDivider !== false && <HorizontalDivider style={styles.divider} />}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  results: { maxHeight: 180, borderRadius: 12, backgroundColor: 'white' },
  divider: { width: '85%', alignSelf: 'center' },
});
