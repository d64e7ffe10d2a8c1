import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage, useSide, useTexts } from '../../components';
import { DatesUtils } from '../../core/dates';
import { hairline } from '../../core/ink';
import { androidFlexDirection, isRtl } from '../../core/rtl';
import type { ReservationDetails } from '../../store';
import { pictures } from './pictures';

function wordTime(time: string | undefined, language?: string) {
  if (!time || !dayjs(time).isValid()) return '';
  if (isRtl(language)) return DatesUtils.parseHebDate(time);
  if (language === 'es') return DatesUtils.parseSpanishDate(time, 'dayMonthHour');
  return dayjs(time).format(DatesUtils.dateFormat.dayMonthHourMin);
}

/** Shows what the phone has stored of the ride. */
export function RideCard({ ride }: { ride: ReservationDetails | null }) {
  const text = useTexts();
  const language = useLanguage();
  const side = useSide();
  const row = [styles.row, { flexDirection: androidFlexDirection(language) }];
  const [start, end] = [wordTime(ride?.startDate, language), wordTime(ride?.endDate, language)];
  const { nickname, carModel, licensePlate } = ride?.carDetails ?? {};
  return (
    <View>
      <View style={[row, styles.car]}>
        <TavroText fontWeight="bold" style={styles.name}>
          {nickname || carModel}
        </TavroText>
        {!!licensePlate && <TavroText style={styles.plate}>{licensePlate}</TavroText>}
      </View>
      <TavroText fontWeight="bold" style={[styles.heading, side]}>
        {text('offline_page_directions')}
      </TavroText>
      <View style={row}>
        <SvgMarkup xml={pictures.delivery} />
        <TavroText style={styles.fact}>{ride?.location?.fullAddressStart}</TavroText>
      </View>
      <View style={row}>
        <SvgMarkup xml={pictures.calendar} />
        <TavroText>{start}</TavroText>
        {!!end && (
          <>
            <View style={!isRtl(language) && styles.turned}>
              <SvgMarkup xml={pictures.arrow} />
            </View>
            <TavroText>{end}</TavroText>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 10, minHeight: 36 },
  car: { justifyContent: 'space-between', paddingBottom: 12, borderBottomWidth: 1, borderBottomColor: hairline },
  name: { fontSize: 18, flexShrink: 1 },
  plate: {
    fontSize: 12,
    borderWidth: 1,
    borderColor: '#9b9b9b',
    borderRadius: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
  },
  heading: { fontSize: 16, marginTop: 14, marginBottom: 4 },
  fact: { flexShrink: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
});
