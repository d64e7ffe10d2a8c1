import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { Field, SvgMarkup, useLanguage } from '../../../components';
import type { FieldState } from '../../../components/form/useFields';
import { useDebounced } from '../../../components/useDebounced';
import { conf } from '../../../core/editions';
import { hairline } from '../../../core/ink';
import { newestOnly } from '../../../core/newest';
import { isRtl } from '../../../core/rtl';
import { AddressRepository } from '../../../data';
import { appIcons } from '../../../icons';
import { AddressRow } from '../../map/address/AddressRow';

const PAUSE = 800;
const SHORTEST_TERM = 3;
/** Fewer suggestions aren't shown. */
const FEWEST = 3;

/**
 * Keeps the cursor in the field. In browsers a press would take it away, and the list of suggestions would close before
 * the press counts.
 */
const keepCursor = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() } as object;

interface LicenceAddressProps {
  /** What `useFields` returns for this field. */
  field: FieldState;
  label: string;
}

/** The customer's address, with suggestions under it while it is typed. */
export function LicenceAddress({ field, label }: LicenceAddressProps) {
  const rtl = isRtl(useLanguage());
  const [isFocused, setFocused] = useState(false);
  const [found, setFound] = useState<string[]>([]);
  const [newQuestion] = useState(newestOnly);
  const look = useDebounced(async (typed: string) => {
    const isNewest = newQuestion();
    const addresses = typed.length < SHORTEST_TERM ? [] : await AddressRepository.getAddressList(typed).catch(() => []);
    if (isNewest()) setFound(addresses.map(({ fullAddress }) => fullAddress));
  }, PAUSE);

  const type = (text: string) => {
    field.onChangeText(text);
    look(text);
  };
  const choose = (address: string) => {
    newQuestion();
    field.onChangeText(address);
    setFound([]);
    Keyboard.dismiss();
  };
  return (
    <View>
      <Field
        field={{
          ...field,
          onChangeText: type,
          onBlur: () => {
            setFocused(false);
            field.onBlur();
          },
        }}
        label={label}
        autoCorrect={false}
        onFocus={() => setFocused(true)}
      >
        <View style={[styles.icon, !isFocused && styles.quiet]}>
          <SvgMarkup xml={appIcons.editPencil(conf.colors.textColor)} />
        </View>
      </Field>
      {isFocused && found.length >= FEWEST && (
        <ScrollView {...keepCursor} nestedScrollEnabled keyboardShouldPersistTaps="always" style={styles.list}>
          {found.map((address, index) => (
            <AddressRow key={index} title={address} isRtl={rtl} onPress={() => choose(address)} />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { marginHorizontal: 14 },
  quiet: { opacity: 0.5 },
  list: {
    maxHeight: 206,
    marginTop: -16,
    marginBottom: 16,
    borderWidth: 1,
    borderColor: hairline,
    borderRadius: 12,
  },
});
