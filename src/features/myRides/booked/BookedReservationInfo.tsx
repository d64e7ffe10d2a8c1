import dayjs from 'dayjs';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgIcon, TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { getCurrent } from '../../../core/clock';
import { DatesUtils, wordedDate } from '../../../core/dates';
import { ink } from '../../../core/ink';
import { androidFlexDirection } from '../../../core/rtl';
import { MainStatusEnum, type ReservationDetails } from '../../../data';
import { tripIcons } from '../../../icons';
import { useAppSelector } from '../../../store';
import { hasParkingInfo, openParkingInfo } from '../../arrival/parking/openParkingInfo';
import { driveOf } from './driveOf';
import { Fact } from './Fact';
import { TimeEditPicker } from './TimeEditPicker';
import type { Validity } from './validity';

/** How many minutes before its next booking a car has to be back. */
const BEFORE_NEXT = 15;

interface BookedReservationInfoProps {
  booking: Partial<ReservationDetails>;
  validity: Validity;
  isEditing: boolean;
  onEdit: (isReturn: boolean) => void;
}

/** The booked car, its place and its times. */
export function BookedReservationInfo({ booking, validity, isEditing, onEdit }: BookedReservationInfoProps) {
  const text = useTexts();
  const language = useLanguage();
  const leadsToParking = useAppSelector(hasParkingInfo);
  const isLimited = useAppSelector(({ db }) => !!db.user?.personal?.limitedRate);
  const { carDetails, location, startDate, endDate, mainStatus, a2aMidTerm, nextReservation } = booking;
  const side = useSide();
  const worded = (time?: string) => wordedDate(time, 'dayMonthHourWithoutDot', language);

  const isFixed = mainStatus === MainStatusEnum.Active || isLimited || !!a2aMidTerm;
  const isOver = dayjs(startDate).isBefore(getCurrent()) && validity.departureValid;
  const end = validity.showEndDateError ? DatesUtils.dateFormat.dateWithHourAndYear : worded(endDate);
  const times = [
    {
      title: 'start',
      date: worded(startDate),
      disabled: isFixed || isOver,
      edit: () => onEdit(false),
      error: validity.departureErrText,
    },
    { title: 'end', date: end, disabled: false, edit: () => onEdit(true), error: validity.returnErrText },
  ];

  return (
    <>
      <View style={styles.column}>
        <Fact
          icon="carA2aIcon"
          title={`${carDetails?.carModel ?? ''} · ${carDetails?.licensePlate ?? ''}`}
          subtitle={driveOf(carDetails)}
        />
        <TouchableOpacity
          accessibilityRole={leadsToParking ? 'link' : undefined}
          disabled={!leadsToParking}
          onPress={() => openParkingInfo(booking)}
        >
          <Fact
            icon="locationIcon"
            title={location?.fullAddressStart || text('location_not_provided')}
            titleNumLine={2}
            titleStyle={leadsToParking && styles.link}
            subtitle={text('reservation_info_return_same_location')}
            subtitleNumLine={2}
          />
        </TouchableOpacity>
        {times.map(({ title, date, disabled, edit, error }) => (
          <View key={title}>
            {isEditing ? (
              <TimeEditPicker
                title={text(`a2a_edit_reserv_${title}_date_text`)}
                date={date}
                disabled={disabled}
                onPress={edit}
              />
            ) : (
              <Fact
                icon="clockIcon"
                title={text(`a2a_edit_reserv_${title}_date_text`)}
                titleStyle={styles.small}
                subtitle={date}
                subtitleStyle={styles.time}
              />
            )}
            {!!error && <TavroText style={[styles.error, side]}>{text(error)}</TavroText>}
          </View>
        ))}
      </View>
      {a2aMidTerm && (
        <View style={styles.rental}>
          <TavroText style={side}>{text('mid_term_edit_date_info', 'mid_term_edit_date_info')}</TavroText>
        </View>
      )}
      {!!nextReservation?.startDate && (
        <View style={[styles.next, { flexDirection: androidFlexDirection(language) }]}>
          <SvgIcon name="attention" svgs={tripIcons} width={24} height={24} />
          <View style={styles.nextWords}>
            <TavroText fontWeight="bold" style={side}>
              {text('a2a_edit_reserv_next_attention_title')}
            </TavroText>
            <TavroText style={side}>
              {`${text('driving_a2a_popup_car_availability_description')} ${dayjs(nextReservation.startDate)
                .subtract(BEFORE_NEXT, 'minute')
                .format(DatesUtils.dateFormat.dayMonthYearHourMin)}`}
            </TavroText>
          </View>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  column: { marginHorizontal: '8%' },
  link: { color: ink.link, textDecorationLine: 'underline' },
  small: { fontSize: 12, color: ink.quiet },
  time: { fontSize: 15, color: '#1f1f68' },
  error: { marginVertical: 10, color: '#e62336' },
  rental: {
    marginTop: 10,
    paddingVertical: 12,
    paddingHorizontal: '8%',
    borderTopWidth: 1,
    borderTopColor: '#338bf1',
    backgroundColor: '#e3f0ff',
  },
  next: {
    minHeight: 90,
    marginTop: 10,
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: '8%',
    borderTopWidth: 1,
    borderTopColor: '#e62336',
    backgroundColor: '#fdecee',
  },
  nextWords: { flex: 1, gap: 4 },
});
