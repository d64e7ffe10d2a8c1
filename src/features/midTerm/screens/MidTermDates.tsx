import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import {
  CustomDatePicker,
  SvgMarkup,
  TavroButton,
  TavroText,
  useLanguage,
  useSide,
  useTexts,
} from '../../../components';
import { getCurrent, INTERVAL } from '../../../core/clock';
import { wordedDate } from '../../../core/dates';
import { hairline } from '../../../core/ink';
import { androidFlexDirection } from '../../../core/rtl';
import { tripSearchIcons } from '../../../icons';
import { departureTimeDate, useAppDispatch, useAppSelector, type Hub } from '../../../store';
import { dropQuestion, midTermSearch } from '../actions';
import { NewHeader } from '../NewHeader';
import { endOfRental, hubLimits } from '../rentalTimes';

type Field = 'start' | 'end';

/** Asks when the rental begins and ends. It ends at the time of day at which it begins. */
export default function MidTermDates() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const { selectedHub: hub, isLoading } = useAppSelector(({ midTermReducer }) => midTermReducer);
  const [{ start, end }, setPeriod] = useState(() => {
    const first = departureTimeDate();
    return { start: first, end: endOfRental(first, first, hub) };
  });
  const [edited, setEdited] = useState<Field>();
  const { shortest, longest, ahead } = hubLimits(hub);
  const side = useSide();

  useEffect(() => () => dispatch(dropQuestion()), [dispatch]);

  const pick = (date: Date) => {
    const begin = edited === 'start' ? date : start;
    setPeriod({ start: begin, end: endOfRental(edited === 'start' ? end : date, begin, hub) });
    setEdited(undefined);
  };

  const search = () => {
    // The chosen start may have passed while the customer was on this page.
    const begin = dayjs(start).isBefore(getCurrent(), 'minute') ? departureTimeDate() : start;
    const back = endOfRental(end, begin, hub);
    setPeriod({ start: begin, end: back });
    dispatch(midTermSearch(hub as Hub, begin, back));
  };

  const bounds = {
    start: { minimumDate: getCurrent(), maximumDate: dayjs(getCurrent()).add(ahead, 'day').toDate() },
    end: {
      minimumDate: dayjs(start).add(shortest, 'day').toDate(),
      maximumDate: dayjs(start).add(longest, 'day').toDate(),
    },
  };
  const times = { start, end };
  const row = (field: Field, fallback: string) => (
    <View style={styles.field}>
      <TavroText fontWeight="600" style={side}>
        {text(`mid_term_dates_${field}`, fallback)}
      </TavroText>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${text(`mid_term_dates_${field}`, fallback)} ${wordedDate(times[field], 'dateHour', language)}`}
        onPress={() => setEdited(field)}
        style={[styles.box, { flexDirection: androidFlexDirection(language) }]}
      >
        <TavroText style={styles.time}>{wordedDate(times[field], 'dateHour', language)}</TavroText>
        <SvgMarkup xml={tripSearchIcons.calendarIcon()} />
      </TouchableOpacity>
    </View>
  );

  return (
    <>
      <NewHeader displayCredits />
      <View style={styles.content}>
        <TavroText accessibilityRole="header" fontWeight="bold" style={[styles.title, side]}>
          {text('mid_term_dates_title', 'Mid term car rent')}
        </TavroText>
        {row('start', 'Starting date:')}
        {row('end', 'Returning date:')}
      </View>
      <TavroButton
        buttonText={text('mid_term_search', 'Continue')}
        disabledCondition={!(start < end)}
        isLoading={isLoading}
        handleSubmitPress={search}
      />
      {edited && (
        <CustomDatePicker
          isVisible
          mode={edited === 'start' ? 'datetime' : 'date'}
          dateTime={times[edited]}
          minuteInterval={INTERVAL}
          {...bounds[edited]}
          onDateConfirm={pick}
          onCancel={() => setEdited(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, padding: 24, gap: 18 },
  title: { fontSize: 20, lineHeight: 30 },
  field: { gap: 8 },
  box: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: hairline,
  },
  time: { fontSize: 14 },
});
