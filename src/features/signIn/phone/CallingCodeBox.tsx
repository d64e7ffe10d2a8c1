import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { TextInput } from '../../../components';
import { TavroText } from '../../../components/TavroText';
import { conf } from '../../../core/editions';
import { useLabels } from '../labels';
import { countryByCallingCode, flagOf } from './countries';
import { fieldLook } from './fieldLook';
import type { CallingCode } from './usePhoneNumber';

interface CallingCodeBoxProps {
  value: CallingCode;
  onChange: (value: CallingCode) => void;
  onFlagPress: () => void;
}

const LONGEST = 4;
const UNKNOWN = '🌐';

/** A calling code that can be typed, or picked by pressing its flag. */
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
        <TavroText style={styles.emoji}>{value.country ? flagOf(value.country) : UNKNOWN}</TavroText>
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
  emoji: { fontSize: 22, letterSpacing: 0 },
  text: { flex: 1, minWidth: 0 },
});
