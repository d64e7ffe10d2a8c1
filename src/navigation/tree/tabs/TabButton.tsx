import { memo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { SvgMarkup, TavroText } from '../../../components';
import { ink } from '../../../core/ink';
import { useAppSelector } from '../../../store';
import { tabRows } from './tabRows';

interface TabButtonProps {
  route: string;
  selected: boolean;
  /** False while the bar is out of sight. */
  focusable: boolean;
}

/** Memoised, since the bar is drawn again with each step to another page. */
export const TabButton = memo(function TabButton({ route, selected, focusable }: TabButtonProps) {
  const { label, fallback, icon, gap, press } = tabRows[route];
  const text = useAppSelector((state) => state.admin.translations[label]) || fallback;
  const limitedRate = useAppSelector((state) => !!state.db.user?.personal?.limitedRate);
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      focusable={focusable}
      aria-selected={selected}
      aria-label={text}
      onPress={() => press(limitedRate)}
      style={[styles.button, { gap }]}
    >
      <SvgMarkup xml={selected ? icon.selected() : icon.unselected()} />
      <TavroText fontWeight={selected ? 'bold' : 'regular'} style={[styles.label, selected && styles.selected]}>
        {text}
      </TavroText>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: 20 },
  // Wider than its button: a bold label would break on small phones.
  label: { marginHorizontal: -16, fontSize: 12, color: 'rgba(31, 31, 104, 0.7)', textAlign: 'center' },
  selected: { color: ink.link },
});
