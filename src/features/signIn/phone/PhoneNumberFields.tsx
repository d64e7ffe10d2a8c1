import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TavroText, TextInput, useSide, useTexts } from '../../../components';
import { fieldLook } from '../../../components/form/fieldLook';
import { useSubmit } from '../../../components/form/submit';
import { hairline, ink } from '../../../core/ink';
import { colorsV2 } from '../../../core/palette';
import { CallingCodeBox } from './CallingCodeBox';
import { CountryPicker } from './CountryPicker';
import type { PhoneNumber } from './usePhoneNumber';

interface PhoneNumberFieldsProps {
  number: PhoneNumber;
  onFocus?: () => void;
  onBlur?: () => void;
}

/** The fields for the calling code and the number. They stand left to right in every language. */
export function PhoneNumberFields({ number, onFocus, onBlur }: PhoneNumberFieldsProps) {
  const text = useTexts();
  const submit = useSubmit();
  const [isFocused, setIsFocused] = useState(false);
  const [isPicking, setIsPicking] = useState(false);
  const { typed, error, box } = number;

  const aligned = useSide();
  const border = error ? ink.error : isFocused ? colorsV2().text : hairline;
  return (
    <View>
      <View style={styles.fields}>
        <View>
          <TavroText style={[styles.label, aligned]}>{text('phone_verification_country')}</TavroText>
          <CallingCodeBox value={box} onChange={number.changeCode} onFlagPress={() => setIsPicking(true)} />
        </View>
        <View style={styles.number}>
          <TavroText style={[styles.label, aligned, error !== '' && styles.error]}>
            {text('phone_verification_phone_number')}
          </TavroText>
          <View style={[fieldLook.box, { borderColor: border }]}>
            <TextInput
              accessibilityLabel={text('phone_verification_phone_number')}
              value={typed}
              onChangeText={number.type}
              keyboardType="phone-pad"
              autoComplete="tel-national"
              onSubmitEditing={submit}
              onFocus={() => {
                setIsFocused(true);
                onFocus?.();
              }}
              onBlur={() => {
                setIsFocused(false);
                onBlur?.();
              }}
              style={[fieldLook.number, styles.typed]}
            />
          </View>
        </View>
      </View>
      <TavroText accessibilityLiveRegion="polite" style={[styles.errorLine, styles.error, aligned]}>
        {error}
      </TavroText>
      <CountryPicker
        visible={isPicking}
        onClose={() => setIsPicking(false)}
        onPick={(country) => {
          number.pickCountry(country);
          setIsPicking(false);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: 12 },
  number: { flex: 1 },
  typed: { flex: 1, minWidth: 0, paddingHorizontal: 14 },
  label: { fontSize: 14, marginBottom: 6 },
  errorLine: { minHeight: 20, marginTop: 6 },
  error: { color: ink.error },
});
