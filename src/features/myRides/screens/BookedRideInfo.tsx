import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  CustomDatePicker,
  Loader,
  SceneHeader,
  TavroText,
  useLanguage,
  useMoney,
  useTexts,
  WideButton,
} from '../../../components';
import type { BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { INTERVAL } from '../../../core/clock';
import { conf } from '../../../core/editions';
import { isRtl } from '../../../core/rtl';
import { MainStatusEnum } from '../../../data';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import {
  cancelReservation,
  closeDateFilter,
  fetchReservationById,
  isEditReservationDateTime,
  leaveBooking,
  openDateFilter,
  updateReservation,
  updateReservationDateTime,
  type NewTimes,
} from '../booked/bookedActions';
import { BookedReservationInfo } from '../booked/BookedReservationInfo';
import { pickerBounds } from '../booked/bounds';
import { CancelSheet } from '../booked/CancelSheet';
import { Fact } from '../booked/Fact';
import { validateTimes } from '../booked/validity';
import { useLabels } from '../labels';

const NEVER_EDITED = 5;

interface BookedRideParams {
  reservationId?: number;
  projectId?: number;
}

/** A booking, whose times can be changed, and which can be cancelled. */
export default function BookedRideInfo({ params = {} }: { params?: BookedRideParams }) {
  const { reservationId = 0, projectId = 1 } = params;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSlideHandle>(null);
  const [isEditing, setEditing] = useState(false);
  const limits = useAppSelector(({ v2planMyTripReducer }) => v2planMyTripReducer);
  const label = useLabels();
  const money = useMoney();
  const state = useAppSelector(({ bookedRideInfo }) => bookedRideInfo);
  const { isReservationEdited, reservationTimeLoading, loading, datePickerVisible, isEditReturnTime } = state;
  // Until the record of this booking has come, the store may hold another one.
  const booking = state.reservationInfo.id === reservationId ? state.reservationInfo : undefined;
  const validity = validateTimes(booking ?? {});
  const hasStarted = booking?.mainStatus === MainStatusEnum.Active;

  useEffect(() => {
    dispatch(fetchReservationById(reservationId, projectId));
    return () => {
      dispatch(leaveBooking(reservationId));
    };
  }, [dispatch, reservationId, projectId]);

  const back = () => {
    dispatch(isEditReservationDateTime(false));
    Actions.pop();
  };

  const save = () => {
    if (!booking) return;
    const changes: NewTimes = {};
    if (booking.startDate !== state.origStartDate) changes.start = dayjs(booking.startDate).toDate();
    if (booking.endDate !== state.origEndDate) changes.end = dayjs(booking.endDate).toDate();
    dispatch(updateReservation(changes, false, booking));
  };

  const needsValidTimes = isReservationEdited || hasStarted;
  const press = () => {
    if (isReservationEdited) save();
    // When no answer came for new times, they wait to be saved again, also after the pickers have closed.
    setEditing(!isEditing && !isReservationEdited && booking?.mainStatusID !== NEVER_EDITED);
  };

  const pick = (picked: Date) => {
    dispatch(isEditReservationDateTime(true));
    const start = dayjs(booking?.startDate);
    const isRentalEnd = isEditReturnTime && booking?.a2aMidTerm;
    const time = isRentalEnd ? dayjs(picked).hour(start.hour()).minute(start.minute()).toDate() : picked;
    dispatch(updateReservationDateTime(time, isEditReturnTime ? 'endDate' : 'startDate'));
  };

  const { hourPrice = 0, dayPrice = 0, estimatedCost = 0 } = booking?.billing ?? {};
  const number = isRtl(language) ? 'הזמנה מס׳' : text('booked_ride_reservation_number');
  return (
    <>
      <SceneHeader title="booked_ride_header_title" subtitle={`${number} ${reservationId}`} onPress={back} />
      {booking && (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <BookedReservationInfo
              booking={booking}
              validity={validity}
              isEditing={isEditing}
              onEdit={(isReturn) => dispatch(openDateFilter(isReturn))}
            />
            <View style={styles.column}>
              {hourPrice > 0 && dayPrice > 0 && (
                <Fact
                  icon="dolar"
                  width={28}
                  height={24}
                  title={`${money(hourPrice)} ${label('perHour')}`}
                  subtitle={`${money(dayPrice)} ${label('perDay')}`}
                />
              )}
              {Number(estimatedCost) > 0 && (
                <Fact
                  icon="infoBig"
                  iconLeftColor="black"
                  title={`${text('reservation_info_estimated_cost')} · ${money(estimatedCost)}`}
                />
              )}
            </View>
          </ScrollView>
          <View style={[styles.actions, { paddingBottom: bottom + 16 }]}>
            <WideButton
              text={text(
                isEditing || isReservationEdited
                  ? 'a2a_booked_ride_save_reserv_btn'
                  : 'a2a_booked_ride_edit_reserv_btn',
              )}
              color={conf.colors.button}
              disabled={needsValidTimes && !(validity.departureValid && validity.returnValid)}
              isLoading={reservationTimeLoading}
              onPress={press}
              style={styles.button}
            />
            {isEditing && !hasStarted && (
              <TavroText onPress={() => sheet.current?.expand()} style={styles.cancel}>
                {text('a2a_booked_ride_cancel_reserv_btn')}
              </TavroText>
            )}
          </View>
          {datePickerVisible && (
            <CustomDatePicker
              isVisible
              mode={booking.a2aMidTerm ? 'date' : 'datetime'}
              dateTime={isEditReturnTime ? booking.endDate : booking.startDate}
              minuteInterval={INTERVAL}
              {...pickerBounds(booking, isEditReturnTime, limits)}
              onDateConfirm={pick}
              onCancel={() => dispatch(closeDateFilter())}
            />
          )}
          <CancelSheet
            ref={sheet}
            isBusy={loading}
            onKeep={() => sheet.current?.close()}
            onCancel={() => dispatch(cancelReservation(reservationId, booking.projectType ?? projectId))}
          />
        </>
      )}
      <Loader visible={loading} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingBottom: 24 },
  column: { marginHorizontal: '8%' },
  actions: { alignItems: 'center', paddingTop: 8 },
  button: { height: 54 },
  cancel: { padding: 14, fontSize: 14, textDecorationLine: 'underline', textAlign: 'center' },
});
