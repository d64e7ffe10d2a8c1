import dayjs from 'dayjs';
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { useLanguage, useTexts } from '../../components';
import { TavroText } from '../../components/TavroText';
import { getCurrent, INTERVAL } from '../../core/clock';
import { DatesUtils } from '../../core/dates';
import { Actions } from '../../navigation/service';
import { DURATION_TYPE, MapActionTypes, useAppDispatch, useAppSelector } from '../../store';

function worded(time: Date, language?: string) {
  if (language === 'he') return DatesUtils.parseHebDate(time);
  return language === 'es' ? DatesUtils.parseSpanishDate(time, 'dateHourDot') : dayjs(time).format('MMM D • HH:mm');
}

/** The times for which a car is checked. They are changed where a round trip is planned. */
export function PlannedTrip() {
  const text = useTexts();
  const language = useLanguage();
  const { departureTime, durationIndex, hoursSelection } = useAppSelector(
    ({ v2planMyTripReducer }) => v2planMyTripReducer,
  );
  const dispatch = useAppDispatch();
  useEffect(() => {
    // The app may have been open for hours.
    if (dayjs(getCurrent()).diff(departureTime, 'minute') >= INTERVAL) dispatch({ type: MapActionTypes.SYNC_TIME });
  }, [dispatch, departureTime]);
  const days = durationIndex[DURATION_TYPE.DAYS];
  const hours = hoursSelection[durationIndex[DURATION_TYPE.HOURS]];
  const duration = [
    days > 0 && `${days} ${text('plan_my_trip_days').toLowerCase()}`,
    Number(hours) > 0 && `${hours} ${text('plan_my_trip_hours').toLowerCase()}`,
  ];
  const facts = [
    [text('plan_my_trip_pickup_time'), worded(departureTime, language)],
    [text('plan_my_trip_duration_txt'), duration.filter(Boolean).join(', ')],
  ];
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => Actions.planMyTrip()} style={styles.box}>
      {facts.map(([name, value]) => (
        <TavroText key={name} style={styles.fact}>
          {`${name}: ${value}`}
        </TavroText>
      ))}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: 20, marginTop: 8, padding: 12, borderRadius: 12, backgroundColor: '#f3f5f9' },
  fact: { lineHeight: 22, textAlign: 'center' },
});
