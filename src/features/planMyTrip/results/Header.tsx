import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton, TavroText, useTexts } from '../../../components';
import { SPACE } from '../../../components/lists/framed';
import { TimeSpan } from '../../../components/lists/TimeSpan';
import { conf } from '../../../core/editions';
import { onPrimary } from '../../../core/ink';
import { svgIcons, tripSearchIcons } from '../../../icons';
import { useAppSelector } from '../../../store';
import { isOnMap, type ResultView } from './resultTypes';

interface HeaderProps {
  view: ResultView;
  onBack: () => void;
  /** Changes between list and map. Absent while there is nothing to change to. */
  onToggle?: () => void;
}

/** The header of the results: what was searched for, the way back, and the change between list and map. */
export function Header({ view, onBack, onToggle }: HeaderProps) {
  const text = useTexts();
  const { top } = useSafeAreaInsets();
  const { category, address, start, end } = useAppSelector((state) => state.v2showResultMapReducer.headerListReasult);
  return (
    <View style={[styles.band, { paddingTop: top + 10, backgroundColor: conf.colors.primary }]}>
      <View style={styles.row}>
        <IconButton name="back" xml={svgIcons.backIconWithColor(onPrimary)} onPress={onBack} style={styles.back} />
        <TavroText accessibilityRole="header" fontWeight="600" numberOfLines={1} style={styles.category}>
          {category}
        </TavroText>
        {onToggle ? (
          <TouchableOpacity accessibilityRole="button" onPress={onToggle} style={styles.toggle}>
            <TavroText style={styles.toggleText}>
              {text(isOnMap(view) ? 'header_a2a_result_list' : 'header_a2a_result_map')}
            </TavroText>
          </TouchableOpacity>
        ) : (
          <View style={styles.toggle} />
        )}
      </View>
      <TavroText numberOfLines={1} style={styles.address}>
        {/* What was searched for comes with the results. */}
        {address || (start ? text('your_current_location_txt') : SPACE)}
      </TavroText>
      <TimeSpan
        kind="dayMonthTimeDot"
        start={{ time: start, color: onPrimary }}
        end={{ time: end, color: onPrimary }}
        logo={tripSearchIcons.logoGrey()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    zIndex: 1,
    paddingHorizontal: 16,
    paddingBottom: 14,
    gap: 4,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  back: { width: 64, height: 42, justifyContent: 'center', paddingHorizontal: 6 },
  category: { flex: 1, fontSize: 16, color: onPrimary, textAlign: 'center' },
  toggle: { width: 64, height: 42, justifyContent: 'center' },
  toggleText: { color: onPrimary, textAlign: 'right' },
  address: { color: onPrimary, textAlign: 'center' },
});
