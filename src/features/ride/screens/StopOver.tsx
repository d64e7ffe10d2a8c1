import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { IconButton, SmallLoaderV2, TavroText, useLanguage, useSide, useTexts, WideButton } from '../../../components';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { conf, isCity } from '../../../core/editions';
import { VehicleType } from '../../../core/operatorNumbers';
import { androidFlexDirection } from '../../../core/rtl';
import { hp, wp } from '../../../core/sizes';
import { A2BcalcState, moveToTheNextScreen, oneWayKinds, SecondaryStatusEnum } from '../../../data';
import { svgIcons } from '../../../icons';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector, type FlowState } from '../../../store';
import { endKinds, type SmallEndRoute } from '../../endRide/endKinds';
import { restingCar } from '../../endRide/pictures/scenes';
import { useRideGone } from '../../endRide/useRideGone';
import { reportShortPress } from '../../reports/rideReports';
import { rideStart } from '../../trip/rideStart';
import { RideTime } from '../../trip/TripTimes';
import { useLastTrip } from '../../trip/useTrip';
import { useDoors } from '../../unlock/doors/useDoors';
import { DoorsSheet } from '../DoorsSheet';

const noteColor = isCity ? '#e0f1d4' : 'rgba(145, 0, 233, 0.07)';

function restingVehicle(vType: number) {
  const route = oneWayKinds[vType]?.ending ?? '';
  return route in endKinds ? endKinds[route as SmallEndRoute].picture() : restingCar;
}

function Rest({ trip }: { trip: FlowState }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const { handleLockDoors } = useDoors('stopOver', trip);
  const isLocking = useAppSelector(({ drivingA2B }) => drivingA2B.isLoading);
  const { StopOverSubTitle, StopOverImportantNote } = trip.reservationDetails?.messages ?? {};
  const { button, textColor } = conf.colors;

  const lock = () => {
    dispatch(reportShortPress({ description: 'stop over -> lock', clientPath: '/LockDoor' }));
    handleLockDoors();
  };
  const resume = () => {
    const press = { description: 'stop over -> resume', trace: 'tap_on_stopover_resume_a2b' };
    dispatch(reportShortPress(press));
    if (oneWayKinds[trip.vType]?.hasPin) Actions.unlockVehiclePinCode({ reservationId: trip.reservationId });
    else Actions.unlockVehicle();
  };

  const side = useSide();
  return (
    <SafeAreaView style={styles.page}>
      <IconButton
        name="back"
        xml={svgIcons.backIconWithColor(textColor)}
        onPress={() => Actions.main()}
        style={styles.back}
      />
      <View style={[styles.titleRow, { flexDirection: androidFlexDirection(language) }]}>
        <TavroText fontWeight="bold" style={styles.title}>
          {text('stop_over_v2_title')}
        </TavroText>
        <RideTime start={rideStart(trip)} color={textColor} />
      </View>
      <TavroText style={styles.subtitle}>{StopOverSubTitle || text('stop_over_v2_subtitle')}</TavroText>
      <TavroText style={styles.subtitle}>{text('stop_over_v2_pricing')}</TavroText>
      <SvgXml xml={restingVehicle(trip.vType)} height={Math.min(170, hp(21))} />
      <ScrollView
        tabIndex={0}
        style={[styles.note, { backgroundColor: noteColor }]}
        contentContainerStyle={styles.noteContent}
      >
        <TavroText fontWeight="bold" style={[styles.noteTitle, side]}>
          {text('stop_over_v2_important_note_title')}
        </TavroText>
        <TavroText style={[styles.noteText, side]}>
          {StopOverImportantNote || text('stop_over_v2_important_note_subtitle')}
        </TavroText>
      </ScrollView>
      <View style={styles.room} />
      {trip.vType === VehicleType.car && (
        <TouchableOpacity
          accessibilityRole="button"
          disabled={isLocking}
          onPress={lock}
          style={[styles.button, styles.lock, { borderColor: button }]}
        >
          {isLocking ? (
            <SmallLoaderV2 color="black" />
          ) : (
            <TavroText style={[styles.lockText, { color: button }]}>{text('driving_lock_car')}</TavroText>
          )}
        </TouchableOpacity>
      )}
      <WideButton
        text={text('stop_over_v2_important_note_resume_button')}
        color={button}
        onPress={resume}
        style={styles.button}
      />
      <DoorsSheet />
    </SafeAreaView>
  );
}

/** The screen of a ride that pauses. The vehicle stays reserved for the customer, who goes on paying. */
export default function StopOver() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { trip, last } = useLastTrip(A2BcalcState);
  // When the page opens, the trip state may not show the break yet that the server has accepted.
  const [first] = useState(trip);
  useRideGone(trip);
  useEffect(() => {
    if (!isFocused || !trip || trip === first || trip.secondaryStatus === SecondaryStatusEnum.StopOver) return;
    dispatch(moveToTheNextScreen(trip.routToScreen, trip.scene));
  }, [trip, first, isFocused, dispatch]);
  return last && <Rest trip={last} />;
}

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  back: { alignSelf: 'flex-start', padding: 20 },
  titleRow: { width: wp(86), alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontSize: 24, lineHeight: 34 },
  subtitle: { width: wp(86), marginTop: 4, fontSize: 15, lineHeight: 22, textAlign: 'center' },
  note: { width: wp(86), flexGrow: 0, marginVertical: 12, borderRadius: 16 },
  room: { flexGrow: 1 },
  noteContent: { padding: 16 },
  noteTitle: { fontSize: 15, lineHeight: 24 },
  noteText: { fontSize: 14, lineHeight: 21 },
  button: { height: 56, marginBottom: 12 },
  lock: { width: wp(85), borderWidth: 1, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  lockText: { fontSize: 18, textAlign: 'center' },
});
