import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SvgMarkup, TavroText, useLanguage, useTexts, WideButton } from '../../../components';
import { conf } from '../../../core/editions';
import { ink } from '../../../core/ink';
import { showToast } from '../../../core/messages';
import { VehicleType } from '../../../core/operatorNumbers';
import { androidFlexDirection } from '../../../core/rtl';
import { onBack } from '../../../platform/backHandler';
import { useAppDispatch, type ReservationDetails } from '../../../store';
import type { Direction } from '../../bluetooth/commands';
import { callForHelp } from '../../help/dialCallCenter';
import { DoorsSheet } from '../../ride/DoorsSheet';
import { reachAhead } from '../../unlock/doors/operation';
import { useDoors } from '../../unlock/doors/useDoors';
import { DoorButton } from '../DoorButton';
import { pictures } from '../pictures';
import { RideCard } from '../RideCard';
import { useIsEndLost, useStoredRide } from '../useStoredRide';
import { useWayBack } from '../useWayBack';

const UNTIL_DIALER = 800;
/** The parts of a ride that the doors need. */
const tripOf = (ride: ReservationDetails | null) => ({
  reservationId: ride?.id ?? 0,
  projectId: ride?.projectType ?? 0,
  carId: ride?.carDetails?.id ?? 0,
  vType: VehicleType.car,
  reservationDetails: ride ?? undefined,
});

/** Lets the customer lock and unlock a car by Bluetooth where there is no network. */
export default function OfflineScreen() {
  const text = useTexts();
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const flexDirection = androidFlexDirection(useLanguage());
  const ride = useStoredRide();
  const isEndLost = useIsEndLost(ride?.id);
  const trip = useMemo(() => tripOf(ride), [ride]);
  const { handleLockDoors, handleUnLockDoors } = useDoors('OfflineScreen', trip);
  const [moving, setMoving] = useState<Direction | null>(null);
  useWayBack();
  useFocusEffect(useCallback(() => (ride ? reachAhead(trip) : undefined), [ride, trip]));
  useEffect(() => onBack(() => true), []);

  const move = (direction: Direction, start: () => Promise<void>) => async () => {
    setMoving(direction);
    await start();
    setMoving(null);
  };

  const refuseEnd = () =>
    showToast({
      type: 'error',
      text1: text('offline_end_reservation_toast_title', 'Error'),
      text2: text('offline_end_reservation_toast_description', 'Cant end ride while offline mode'),
      autoHide: true,
    });

  const call = () => setTimeout(() => dispatch(callForHelp(trip)), UNTIL_DIALER);

  return (
    <>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={[styles.top, { paddingTop: top + 16 }]}>
          <SvgMarkup xml={pictures.offline} />
          <TavroText fontWeight="bold" accessibilityRole="header" style={styles.title}>
            {text('offline_page_title')}
          </TavroText>
          <TavroText style={styles.title}>{text('offline_page_subtitle')}</TavroText>
          <TavroText style={styles.explanation}>
            {text(isEndLost ? 'offline_page_end_lost' : 'offline_page_explanation')}
          </TavroText>
          <SvgMarkup xml={pictures.car} />
        </View>
        <View style={styles.card}>
          <RideCard ride={ride} />
          <View style={[styles.doors, { flexDirection }]}>
            <DoorButton
              picture={pictures.lock}
              text={text('oflline_lock_doors')}
              disabled={moving === 'lock'}
              onPress={move('lock', handleLockDoors)}
            />
            <DoorButton
              picture={pictures.unlock}
              text={text('oflline_unlock_doors')}
              disabled={isEndLost || moving === 'unlock'}
              onPress={move('unlock', handleUnLockDoors)}
            />
          </View>
        </View>
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + 12 }]}>
        <WideButton
          text={text('offline_end_reservation_button', 'End ride')}
          color={conf.colors.button}
          onPress={refuseEnd}
          style={styles.end}
        />
        <TouchableOpacity accessibilityRole="link" onPress={call} style={styles.call}>
          <TavroText style={styles.link}>{text('offline_contant_text')}</TavroText>
        </TouchableOpacity>
      </View>
      <DoorsSheet />
    </>
  );
}

const OVERLAP = 40;

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  top: {
    minHeight: 340,
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingBottom: OVERLAP + 12,
    backgroundColor: conf.colors.lightBackground ?? '#f2f2f8',
  },
  title: { fontSize: 21, textAlign: 'center' },
  explanation: { fontSize: 14, textAlign: 'center', marginVertical: 10 },
  card: {
    flexGrow: 1,
    marginTop: -OVERLAP,
    padding: 20,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: 'white',
  },
  doors: { gap: 14, marginTop: 16 },
  foot: { alignItems: 'center', paddingTop: 8 },
  end: { width: '80%', height: 54 },
  call: { padding: 12 },
  link: { color: ink.link, textDecorationLine: 'underline' },
});
