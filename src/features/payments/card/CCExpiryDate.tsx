import { StyleSheet, View } from 'react-native';

import { Choice } from '../../../components';

interface CCExpiryDateProps {
  /** The names of the two lists. */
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

/** Goes by the phone's own calendar. Otherwise the chosen year would be missing on the first of January. */
const yearsFromNow = () => Array.from({ length: YEARS }, (_, index) => String(new Date().getFullYear() + index));

/** Asks for the month and the year in which a card expires. */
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
