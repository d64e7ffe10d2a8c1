import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import {
  CustomButton,
  CustomDatePicker,
  HorizontalDivider,
  SvgIcon,
  TavroText,
  useLabels,
  useLanguage,
  useSide,
  useTexts,
} from '../../../components';
import { getCurrent } from '../../../core/clock';
import { DatesUtils } from '../../../core/dates';
import { conf } from '../../../core/editions';
import { androidFlexDirection, isRtl } from '../../../core/rtl';
import { tripIcons } from '../../../icons';

export interface DateRange {
  start: Date;
  end: Date;
  /** Whether the customer has changed a date. */
  changed: boolean;
}

interface DatesFilterProps {
  defaultStart: Date;
  defaultEnd: Date;
  onSave: (range: DateRange) => void;
  onRequestClose: (range: DateRange) => void;
}

function worded(date: Date, language?: string) {
  if (isRtl(language)) return dayjs(date).format('D.M.YYYY');
  if (language === 'es') return DatesUtils.parseSpanishDate(date, 'MonthDateAndYear');
  return dayjs(date).format('MMM Do YYYY');
}

/** Asks for the period from which past rides are listed. */
export function DatesFilter({ defaultStart, defaultEnd, onSave, onRequestClose }: DatesFilterProps) {
  const text = useTexts();
  const label = useLabels();
  const language = useLanguage();
  const side = useSide();
  const [range, setRange] = useState<DateRange>({ start: defaultStart, end: defaultEnd, changed: false });
  const [edited, setEdited] = useState<'start' | 'end'>();

  const row = (field: 'start' | 'end', name: string) => (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => setEdited(field)}
        style={[styles.row, { flexDirection: androidFlexDirection(language) }]}
      >
        <SvgIcon name="calendar_new" svgs={tripIcons} width={29} height={25} />
        <TavroText style={[styles.date, side]}>{`${text(name)}: ${worded(range[field], language)}`}</TavroText>
        <View style={isRtl(language) && styles.turned}>
          <SvgIcon name="smallRightArrow" svgs={tripIcons} fill={conf.colors.textColor} width={20} height={14} />
        </View>
      </TouchableOpacity>
      <HorizontalDivider />
    </>
  );

  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <TavroText accessibilityRole="header" fontWeight="600" style={styles.title}>
          {text('filter_rides_header_title')}
        </TavroText>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={label('close')}
          hitSlop={12}
          onPress={() => onRequestClose(range)}
        >
          <SvgIcon name="close_new" svgs={tripIcons} colors={{ colorA: conf.colors.textColor }} />
        </TouchableOpacity>
      </View>
      {row('start', 'filter_rides_from')}
      {row('end', 'filter_rides_to')}
      <CustomButton onPress={() => onSave(range)} buttonStyle={styles.save}>
        {text('save')}
      </CustomButton>
      {edited && (
        <CustomDatePicker
          isVisible
          mode="datetime"
          dateTime={range[edited]}
          maximumDate={getCurrent()}
          onDateConfirm={(date) => {
            setRange({ ...range, [edited]: date, changed: range.changed || Number(date) !== Number(range[edited]) });
            setEdited(undefined);
          }}
          onCancel={() => setEdited(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    padding: 20,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: 'white',
    boxShadow: '0 0 16px rgba(0, 0, 0, 0.2)',
  },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  title: { flex: 1, fontSize: 16, textAlign: 'center' },
  row: { height: 54, alignItems: 'center', gap: 14 },
  date: { flex: 1, fontSize: 14 },
  turned: { transform: [{ rotate: '180deg' }] },
  save: { marginTop: 20 },
});
