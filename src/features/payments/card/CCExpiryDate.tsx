import { StyleSheet, View } from 'react-native';

import { Choice } from '../../../components';

interface CCExpiryDateProps {
  /** What the two lists are called. */
  month: string;
  year: string;
  _month: string;
  _year: string;
  setMonth: (month: string) => void;
  setYear: (year: string) => void;
  isDisabled?: boolean;
}

const YEARS = 20;
const MONTHS = Array.from({ length: 12 }, (_, index) => String(index + 1));

/** By the phone's own calendar: on the first of January the chosen year would be missing otherwise. */
const yearsFromNow = () => Array.from({ length: YEARS }, (_, index) => String(new Date().getFullYear() + index));

/** Until when a card is good. */
export function CCExpiryDate({ month, year, _month, _year, setMonth, setYear, isDisabled }: CCExpiryDateProps) {
  const years = yearsFromNow();
  const list = (name: string, options: string[], chosen: string, choose: (option: string) => void) => (
    <Choice
      name={name}
      placeholder={name}
      options={options}
      index={options.indexOf(chosen)}
      onSelect={(index) => choose(options[index])}
      disabled={isDisabled}
    />
  );
  return (
    <View style={styles.row}>
      <View style={styles.half}>{list(month, MONTHS, _month, setMonth)}</View>
      <View style={styles.half}>{list(year, years, _year, setYear)}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
});
