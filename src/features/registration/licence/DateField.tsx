import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { CustomDatePicker, TavroText, useLanguage, useSide } from '../../../components';
import { fieldLook } from '../../../components/form/fieldLook';
import { wordedDate } from '../../../core/dates';
import { ink } from '../../../core/ink';
import { noonOf } from './scanned';

interface DateFieldProps {
  label: string;
  /** The date as an ISO text, or an empty text. */
  value: string;
  /** The error under the box. */
  message?: string;
  isLocked?: boolean;
  earliest?: Date;
  latest?: Date;
  onChoose: (value: string) => void;
}

/** A date to choose, in a box like that of a text field. */
export function DateField({ label, value, message, isLocked, earliest, latest, onChoose }: DateFieldProps) {
  const side = useSide();
  const language = useLanguage();
  const [isOpen, setOpen] = useState(false);
  const date = wordedDate(value, 'wholeDate', language);
  const close = () => setOpen(false);
  return (
    <View style={styles.field}>
      <TavroText style={[styles.label, side]}>{label}</TavroText>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${label}: ${date}`}
        disabled={isLocked}
        onPress={() => {
          Keyboard.dismiss();
          setOpen(true);
        }}
        style={[fieldLook.box, styles.box, message !== undefined && styles.wrong, isLocked && fieldLook.locked]}
      >
        <TavroText numberOfLines={2} style={[styles.date, side]}>
          {date}
        </TavroText>
      </Pressable>
      <TavroText accessibilityLiveRegion="polite" style={[styles.message, side]}>
        {message ?? ''}
      </TavroText>
      {isOpen && (
        <CustomDatePicker
          isVisible
          dateTime={value && message === undefined ? value : (latest ?? earliest)}
          minimumDate={earliest}
          maximumDate={latest}
          onDateConfirm={(day) => {
            onChoose(noonOf(day));
            close();
          }}
          onCancel={close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1 },
  label: { fontSize: 14, marginBottom: 6 },
  box: { paddingHorizontal: 12 },
  wrong: { borderColor: ink.error },
  date: { flex: 1, fontSize: 15, lineHeight: 20, color: '#000000' },
  message: { minHeight: 20, marginTop: 4, fontSize: 13, color: ink.error },
});
