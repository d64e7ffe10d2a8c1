import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgMarkup } from '../../../components';
import { wp } from '../../../core/sizes';
import { quickFilterIcons } from '../../../icons';
import { useAppDispatch, useAppSelector } from '../../../store';
import { useLabels } from '../labels';
import { changeQuickFilterState } from './quickFilters';

/** The inner and the outer colour of each filter that has a button. */
const colors = {
  a2aCar: ['#1F1F68', '#003146'],
  a2bCar: ['#FF2A7F', '#D71764'],
  bike: ['#338bf1', '#2673CB'],
  moped: ['#9100E9', '#7D0EC0'],
  scooter: ['#FFC140', '#DFA429'],
} as const;

const STATES = ['active', 'inactive', 'default'];

const isKnown = (name: string): name is keyof typeof colors => Object.keys(colors).includes(name);

/** Buttons that show and hide the kinds of vehicles on the map. */
export function QuickFilters() {
  const dispatch = useAppDispatch();
  const label = useLabels();
  const filters = useAppSelector(({ quickFiltersReducer }) => quickFiltersReducer.filters);
  return (
    <View pointerEvents="box-none" style={styles.row}>
      {Object.entries(filters).map(([key, { state, svgName, v_Type }]) => {
        if (!isKnown(svgName) || !STATES.includes(state)) return null;
        const [inner, outer] = colors[svgName];
        return (
          <TouchableOpacity
            key={key}
            accessibilityRole="switch"
            aria-checked={state === 'active'}
            accessibilityLabel={label(svgName)}
            onPress={() => dispatch(changeQuickFilterState(filters, key, v_Type))}
          >
            <SvgMarkup xml={quickFilterIcons[svgName](inner, outer, state)} />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minWidth: wp(55), height: 33 },
});
