import { StyleSheet, View } from 'react-native';

import { conf } from '../../core/editions';
import { hairline, ink } from '../../core/ink';
import { TextInput } from '../inputs/TextInput';
import { TavroText } from '../TavroText';
import { labelsWith } from '../text/labels';
import { useLeaving } from '../useLeaving';
import { useSubmit } from './submit';

export const CODE_LENGTH = 4;

const CELLS = Array.from({ length: CODE_LENGTH }, (_, index) => index);
const useLabels = labelsWith({ code: { en: 'Code', he: 'קוד', es: 'Código' } });

interface CodeCellsProps extends Pick<
  React.ComponentProps<typeof TextInput>,
  'onFocus' | 'onBlur' | 'onChangeText' | 'onSubmitEditing' | 'getRef' | 'accessibilityLabel' | 'autoComplete'
> {
  value: string;
  isFocused: boolean;
  isWrong: boolean;
}

/** A short code with a cell for each digit. What is typed goes into one field that lies unseen over the cells. */
export function CodeCells({ value, isFocused, isWrong, onChangeText, ...field }: CodeCellsProps) {
  const label = useLabels();
  const submit = useSubmit();
  const isLeaving = useLeaving();
  const current = isFocused ? value.length : -1;
  const borderOf = (index: number) => {
    if (isWrong) return ink.error;
    return index === current ? conf.colors.textColor : hairline;
  };

  return (
    <View style={styles.row}>
      {CELLS.map((index) => (
        <View key={index} aria-hidden style={[styles.cell, isWrong && styles.wrong, { borderColor: borderOf(index) }]}>
          {index === current ? (
            <View style={[styles.cursor, { backgroundColor: isWrong ? ink.error : conf.colors.textColor }]} />
          ) : (
            <TavroText fontWeight={600} style={styles.sign}>
              {isLeaving ? '' : value[index]}
            </TavroText>
          )}
        </View>
      ))}
      <TextInput
        accessibilityLabel={label('code')}
        autoComplete="one-time-code"
        onSubmitEditing={submit}
        {...field}
        value={value}
        // A real keyboard, or a paste, brings letters too.
        onChangeText={(typed) => onChangeText?.(typed.replace(/\D/g, ''))}
        maxLength={CODE_LENGTH}
        keyboardType="number-pad"
        caretHidden
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', gap: 14 },
  cell: {
    width: 54,
    height: 60,
    borderWidth: 1,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffffff',
  },
  wrong: { backgroundColor: '#fff0f0' },
  sign: { fontSize: 24, letterSpacing: 0 },
  cursor: { width: 1.5, height: 24 },
  field: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    color: 'transparent',
    backgroundColor: 'transparent',
    writingDirection: 'ltr',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
