import { StyleSheet, View } from 'react-native';

import { TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { androidFlexDirection } from '../../../core/rtl';
import { DURATION_TYPE } from '../../../store';
import { DepartureRow } from './DepartureRow';
import { DurationBox } from './DurationBox';
import type { Focusable } from './formLook';

export type TripField = 'departure' | 'days' | 'hours';

interface TripWindowProps {
  /** The field with the dark frame, where only one has it. Without this both durations have it. */
  focus?: { field?: string; onFocus: (field: TripField) => void };
}

/** Asks when the trip begins and how long it takes. All screens with this form show the same trip. */
export function TripWindow({ focus }: TripWindowProps) {
  const text = useTexts();
  const language = useLanguage();
  const side = useSide();
  const own = (field: TripField): Focusable =>
    focus
      ? { isFocused: focus.field === field, onFocus: () => focus.onFocus(field) }
      : { isFocused: field !== 'departure' };
  return (
    <View style={styles.block}>
      <TavroText fontWeight="600" style={side}>
        {text('plan_my_trip_pickup_time')}
      </TavroText>
      <DepartureRow {...own('departure')} />
      <TavroText fontWeight="600" style={side}>
        {text('plan_my_trip_duration_txt')}
      </TavroText>
      <View style={[styles.durations, { flexDirection: androidFlexDirection(language) }]}>
        <DurationBox type={DURATION_TYPE.DAYS} {...own('days')} />
        <DurationBox type={DURATION_TYPE.HOURS} {...own('hours')} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  durations: { gap: 12 },
});
