import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SvgXml } from 'react-native-svg';

import { SceneHeader, TavroText, useLanguage, useSide, useTexts, WideButton } from '../../../components';
import { wordedDate } from '../../../core/dates';
import { conf } from '../../../core/editions';
import { hairline } from '../../../core/ink';
import { ATTEMPT_ID } from '../../../data';
import { removeItem } from '../../../platform/storage';
import { getState, useAppDispatch, useAppSelector, type VehicleDetails } from '../../../store';
import { createReservation, type BookingInfo } from '../booking/createReservation';
import { Note } from '../booking/Note';
import { bookedCar, rentedCar } from '../pictures';

interface PreBookingParams {
  reservationInfo?: { car: VehicleDetails; projectType: number; start?: string; end?: string };
  /** Whether the car is rented for several days. */
  isMidTerm?: boolean;
}

/** What is booked, with the times that the server offered. Later changes on the card don't matter here. */
function bookingOf({ reservationInfo, isMidTerm }: PreBookingParams): BookingInfo | undefined {
  if (!reservationInfo?.car) return undefined;
  const { car, projectType, start, end } = reservationInfo;
  const { resultSearchA2ASingle, cardCarsA2a, searchId } = getState().v2showResultMapReducer;
  const shown = [...(resultSearchA2ASingle ?? []), ...cardCarsA2a].find((one) => one.id === car.id && one.start);
  const offer = shown ?? car;
  return {
    car,
    projectType,
    searchId,
    departureTime: (isMidTerm ? start : offer.start) ?? null,
    returnTime: (isMidTerm ? end : offer.end) ?? null,
    isFlexible: offer.isFlexible ?? false,
  };
}

/** The summary of a trip before its car is booked. */
export default function PreBookingDetailsA2A({ params = {} }: { params?: PreBookingParams }) {
  const { isMidTerm = false } = params;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isLoading = useAppSelector(({ reservationInfo }) => reservationInfo.loading);
  const [booking] = useState(() => bookingOf(params));
  const side = useSide();

  const confirm = () => {
    if (!booking) return;
    removeItem(ATTEMPT_ID).catch(console.warn);
    const { reasonType = null, reasonDescription = null } = getState().db.user?.drivingSettings ?? {};
    dispatch(createReservation({ ...booking, reasonType, reasonDescription }, isMidTerm));
  };

  const facts = [
    ['pre_booking_pick_up', booking?.car.location?.address],
    ['pre_booking_pick_up_date', wordedDate(booking?.departureTime, 'dayMonthHour', language)],
    ['pre_booking_return_date', wordedDate(booking?.returnTime, 'dayMonthHour', language)],
    ['pre_booking_car_category', booking?.car.meta?.category],
  ];
  return (
    <>
      <SceneHeader
        title="pre_booking_title"
        containerStyle={styles.header}
        titleStyle={[styles.title, { color: conf.colors.textColor }]}
        iconColor={conf.colors.textColor}
      />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <SvgXml
          xml={isMidTerm ? rentedCar : bookedCar}
          width={width}
          height={width * 0.5}
          preserveAspectRatio="xMidYMid slice"
        />
        <View style={styles.facts}>
          {facts.map(([key, value]) => (
            <View key={key}>
              <TavroText style={[styles.name, side]}>{text(key ?? '')}</TavroText>
              <TavroText fontWeight="bold" style={[styles.value, side]}>
                {value ?? ''}
              </TavroText>
            </View>
          ))}
        </View>
        {isMidTerm ? (
          <Note
            title={text('mid_term_pre_booking_note_title')}
            description={text('mid_term_pre_booking_note_description')}
            containerStyle={styles.note}
          />
        ) : (
          <View style={styles.note}>
            <View style={styles.noteTitle}>
              <View style={styles.rule} />
              <TavroText fontWeight="600">{text('pre_booking_please_note')}</TavroText>
              <View style={styles.rule} />
            </View>
            <TavroText style={styles.noteText}>{text('pre_booking_note')}</TavroText>
          </View>
        )}
      </ScrollView>
      <WideButton
        text={text('pre_booking_lets_go')}
        color={conf.colors.button}
        disabled={!booking}
        isLoading={isLoading}
        onPress={confirm}
        style={[styles.button, { marginBottom: bottom + 16 }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: 'white' },
  title: { textAlign: 'center', fontSize: 18 },
  content: { paddingBottom: 16 },
  facts: { paddingHorizontal: 28, paddingTop: 20, gap: 12 },
  name: { fontSize: 12, opacity: 0.7 },
  value: { fontSize: 15, lineHeight: 23 },
  note: { marginHorizontal: 28, marginTop: 20 },
  noteTitle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  rule: { width: 24, height: 1, backgroundColor: hairline },
  noteText: { marginTop: 4, lineHeight: 19, textAlign: 'center' },
  button: { alignSelf: 'center', height: 54 },
});
