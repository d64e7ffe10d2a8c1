import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import {
  CustomDatePicker,
  IconButton,
  SvgMarkup,
  TavroText,
  useLanguage,
  useSide,
  useTexts,
  WideButton,
} from '../../../components';
import { getCurrent } from '../../../core/clock';
import { wordedDate } from '../../../core/dates';
import { conf } from '../../../core/editions';
import { ink } from '../../../core/ink';
import { androidFlexDirection, isRtl } from '../../../core/rtl';
import { tripIcons } from '../../../icons';

export interface Period {
  start: Date;
  end: Date;
  /** Whether the customer has changed a date. */
  changed: boolean;
}

interface DatesSliderContentProps {
  startDate: Date;
  endDate: Date;
  minimumDate: Date;
  onRequestClose: () => void;
  onSave: (period: Period) => void;
  /** Lists the usual period at once, and returns it. */
  onClear: () => Omit<Period, 'changed'>;
}

type Edge = 'start' | 'end';

/** Moves a date to the edge of its day, since whole days are listed. */
const edgeOf = { start: (day: Date) => dayjs(day).startOf('day'), end: (day: Date) => dayjs(day).endOf('day') };

/** Asks for the period from which invoices are listed. */
export function DatesSliderContent({ startDate, endDate, minimumDate, ...answers }: DatesSliderContentProps) {
  const text = useTexts();
  const language = useLanguage();
  const side = useSide();
  const flexDirection = androidFlexDirection(language);
  const [period, setPeriod] = useState<Period>({ start: startDate, end: endDate, changed: false });
  const [edited, setEdited] = useState<Edge>();

  const confirm = (edge: Edge, day: Date) => {
    const isOther = !dayjs(day).isSame(period[edge], 'day');
    if (isOther) setPeriod({ ...period, [edge]: edgeOf[edge](day).toDate(), changed: true });
    setEdited(undefined);
  };

  const box = (edge: Edge, label: string) => (
    <View style={styles.half}>
      <TavroText style={[styles.label, side]}>{label}</TavroText>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${label} ${wordedDate(period[edge], 'dateMonthAndYear', language)}`}
        onPress={() => setEdited(edge)}
        style={[styles.box, { flexDirection }]}
      >
        <SvgMarkup xml={tripIcons.date()} />
        <TavroText numberOfLines={2} style={styles.date}>
          {wordedDate(period[edge], 'monthAndYear', language)}
        </TavroText>
      </TouchableOpacity>
    </View>
  );

  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <View style={styles.cross} />
        <TavroText accessibilityRole="header" fontWeight="600" style={styles.title}>
          {text('date_filter_title', 'Filter dates')}
        </TavroText>
        <IconButton
          name="close"
          xml={tripIcons.close_new(conf.colors.textColor)}
          onPress={answers.onRequestClose}
          style={styles.cross}
        />
      </View>
      <View style={[styles.boxes, { flexDirection }]}>
        {box('start', text('date_filter_from', 'From'))}
        <View style={[styles.arrow, isRtl(language) && styles.turned]}>
          <SvgMarkup xml={tripIcons.fromToArrow()} />
        </View>
        {box('end', text('date_filter_to', 'To'))}
      </View>
      <WideButton
        text={text('date_filter_search', 'Search')}
        color={conf.colors.textColor}
        onPress={() => answers.onSave(period)}
        style={styles.search}
      />
      <TavroText onPress={() => setPeriod({ ...answers.onClear(), changed: period.changed })} style={styles.clear}>
        {text('date_filter_clear', 'Clear')}
      </TavroText>
      {edited && (
        <CustomDatePicker
          isVisible
          mode="date"
          dateTime={period[edited]}
          minimumDate={minimumDate}
          maximumDate={getCurrent()}
          onDateConfirm={(day) => confirm(edited, day)}
          onCancel={() => setEdited(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, paddingHorizontal: 20 },
  header: { flexDirection: 'row', alignItems: 'center' },
  cross: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 16, textAlign: 'center' },
  boxes: { alignItems: 'flex-end', gap: 8, marginTop: 4 },
  half: { flex: 1 },
  label: { fontSize: 13, marginBottom: 4 },
  box: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: conf.colors.textColor,
  },
  date: { flexShrink: 1, fontSize: 13, textAlign: 'center' },
  arrow: { height: 48, justifyContent: 'center' },
  turned: { transform: [{ rotate: '180deg' }] },
  search: { height: 50, width: '100%', marginTop: 18 },
  clear: {
    alignSelf: 'center',
    padding: 12,
    fontSize: 14,
    color: ink.link,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
});
