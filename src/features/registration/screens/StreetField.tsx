import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TavroText, useSide, useTexts } from '../../../components';
import { fieldLook } from '../../../components/form/fieldLook';
import type { FieldState } from '../../../components/form/useFields';
import { hairline, ink } from '../../../core/ink';
import { colorsV2 } from '../../../core/palette';
import type { AddressRecord } from '../../../data';
import { LocationAutocomplete } from '../../map/address/LocationAutocomplete';

interface StreetFieldProps {
  /** What `useFields` returns for this field. */
  field: FieldState;
  onChoose: (address: AddressRecord) => void;
}

/** A field for the street, with suggestions from the operator's server below it. */
export function StreetField({ field, onChoose }: StreetFieldProps) {
  const text = useTexts();
  const side = useSide();
  // Kept apart from the field's value. Otherwise a chosen street would be searched for again.
  const [typed, setTyped] = useState('');
  const [isFocused, setFocused] = useState(false);
  const [hasResults, setHasResults] = useState(false);
  const isWrong = field.isWrong && !isFocused && !hasResults;
  return (
    <View>
      <TavroText style={[styles.label, side]}>{text('onfido_address_details_street')}</TavroText>
      <LocationAutocomplete
        displayResults
        extraSubtitle
        displayInputIcon={false}
        displayIcon={false}
        isHorizontalDivider={false}
        customPlaceHolder={text('onfido_address_details_street_placeholder', 'Street')}
        customSearchValue={typed}
        customHandleSearchChange={(words) => {
          setTyped(words);
          field.onChangeText(words);
        }}
        customOnResultClicked={onChoose}
        setResultsDisplayed={setHasResults}
        onFocus={() => setFocused(true)}
        onBlur={() => {
          setFocused(false);
          field.onBlur();
        }}
        textContentType="fullStreetAddress"
        searchBoxStyle={[styles.box, { borderColor: isWrong ? ink.error : isFocused ? colorsV2().text : hairline }]}
        inputStyle={styles.typed}
        resultsStyle={styles.results}
      />
      <TavroText accessibilityLiveRegion="polite" style={[styles.wrong, side]}>
        {isWrong ? field.message : ''}
      </TavroText>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 14, marginBottom: 6 },
  box: { height: 54 },
  typed: { ...fieldLook.typed, marginHorizontal: 0, marginBottom: 0, paddingHorizontal: 9 },
  results: { maxHeight: 206, marginTop: 4, borderWidth: 1, borderColor: hairline },
  wrong: { minHeight: 20, marginTop: 4, fontSize: 13, color: ink.error },
});
