import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { TextInput } from '../../../components';
import { fieldLook } from '../../../components/form/fieldLook';
import { conf } from '../../../core/editions';
import { hairline } from '../../../core/ink';
import { useLabels } from '../labels';
import { countryByCallingCode } from './countries';
import { CountryFlag } from './CountryFlag';
import type { CallingCode } from './usePhoneNumber';

interface CallingCodeBoxProps {
  value: CallingCode;
  onChange: (value: CallingCode) => void;
  onFlagPress: () => void;
}

const LONGEST = 4;

/** A calling code, which can be typed or chosen by a press on its flag. */
export function CallingCodeBox({ value, onChange, onFlagPress }: CallingCodeBoxProps) {
  const label = useLabels();
  const [isFocused, setIsFocused] = useState(false);

  const change = (typed: string) => {
    const text = `+${typed.replace(/\D/g, '')}`;
    onChange({ text, country: countryByCallingCode(text) });
  };

  return (
    <View style={[fieldLook.box, styles.box, isFocused && { borderColor: conf.colors.textColor }]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label('chooseCountry')}
        onPress={onFlagPress}
        style={styles.flag}
      >
        {value.country ? <CountryFlag code={value.country} /> : <View style={styles.unknown} />}
      </TouchableOpacity>
      <TextInput
        accessibilityLabel={label('callingCode')}
        value={value.text}
        onChangeText={change}
        keyboardType="phone-pad"
        autoComplete="tel-country-code"
        maxLength={LONGEST}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[fieldLook.number, styles.text]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 116 },
  flag: { width: 48, height: '100%', alignItems: 'center', justifyContent: 'center' },
  unknown: { width: 24, height: 16, borderRadius: 2, backgroundColor: hairline },
  text: { flex: 1, minWidth: 0 },
});
