import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { DropDown, SvgMarkup, TavroText, useLanguage, useTexts } from '../../../components';
import { androidFlexDirection } from '../../../core/rtl';
import { tripSearchIcons } from '../../../icons';
import { daysSelection, DURATION_TYPE, useAppDispatch, useAppSelector } from '../../../store';
import { changeDuration } from '../formActions';
import { useLabels } from '../labels';
import { formLook, type Focusable } from './formLook';

interface DurationBoxProps extends Focusable {
  type: (typeof DURATION_TYPE)[keyof typeof DURATION_TYPE];
}

/** The days or the hours of a trip, chosen from a list or step by step. */
export function DurationBox({ type, isFocused = false, onFocus }: DurationBoxProps) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const label = useLabels();
  const { durationIndex, hoursSelection, maxDurationA2a } = useAppSelector((state) => state.v2planMyTripReducer);
  const isDays = type === DURATION_TYPE.DAYS;
  const options = isDays ? daysSelection(maxDurationA2a) : hoursSelection;
  const name = text(isDays ? 'plan_my_trip_days' : 'plan_my_trip_hours');
  const index = durationIndex[type];

  const choose = (next: number) => {
    onFocus?.();
    dispatch(changeDuration(next, type));
  };

  const arrow = (icon: string, step: number, direction: 'more' | 'less') => {
    const isLast = !options[index + step];
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${name}, ${label(direction)}`}
        disabled={isLast}
        onPress={() => choose(index + step)}
        style={[styles.arrow, isLast && styles.off]}
      >
        <SvgMarkup xml={icon} />
      </TouchableOpacity>
    );
  };

  return (
    <View
      style={[
        formLook.field,
        styles.box,
        { flexDirection: androidFlexDirection(language) },
        isFocused && formLook.focused,
      ]}
    >
      {arrow(tripSearchIcons.downArrow(), -1, 'less')}
      <View style={styles.middle}>
        <TavroText aria-hidden numberOfLines={1} style={styles.name}>
          {name}
        </TavroText>
        <DropDown
          name={name}
          options={options}
          index={index}
          onOpen={onFocus}
          onSelect={choose}
          style={styles.chosen}
        />
      </View>
      {arrow(tripSearchIcons.upArrow(), 1, 'more')}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, height: 52 },
  middle: { flex: 1 },
  name: { position: 'absolute', top: 6, left: 0, right: 0, fontSize: 11, lineHeight: 15, textAlign: 'center' },
  chosen: { height: 50, paddingTop: 17 },
  arrow: { width: 44, height: 50, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.4 },
});
