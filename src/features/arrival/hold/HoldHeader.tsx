import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

import { TavroText, useTexts } from '../../../components';
import { CountDown } from '../../../components/banners/CountDown';
import { getCurrent } from '../../../core/clock';
import { conf, isCity } from '../../../core/editions';
import { onPrimary } from '../../../core/ink';
import { useAppDispatch, type FlowState } from '../../../store';
import { holdEnd } from '../../trip/holdEnd';
import { isShort } from '../../trip/isShort';
import { useSteady } from '../../trip/useSteady';
import { HeaderUpperPart } from '../HeaderUpperPart';
import { showExpiredPopup } from './holdActions';

const UNKNOWN_HOLD = 900;
const SHARE = 0.24;
const AMBER = '#ffc140';
interface HoldHeaderProps {
  trip: FlowState;
  onEdit: () => void;
}

/** Counts down the time for which the vehicle is still held. */
export function HoldHeader({ trip, onEdit }: HoldHeaderProps) {
  const text = useTexts();
  const dispatch = useAppDispatch();
  const { height } = useSafeAreaFrame();
  const end = useSteady(holdEnd(trip));
  const from = end ? Math.max(0, dayjs(end).diff(getCurrent(), 'second')) : UNKNOWN_HOLD;
  return (
    <View style={[styles.bar, { height: height * SHARE, backgroundColor: conf.colors.primary }]}>
      <HeaderUpperPart color={onPrimary} onPress={onEdit} />
      <View style={styles.time}>
        <TavroText style={styles.title}>{text('header_active_ride_a2b')}</TavroText>
        <View style={[styles.clock, isCity && isShort(trip) && styles.amber]}>
          <CountDown
            key={end?.getTime()}
            from={from}
            color={onPrimary}
            warningColor={isCity ? onPrimary : AMBER}
            onFinish={() => dispatch(showExpiredPopup(false))}
            style={styles.digits}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, borderBottomLeftRadius: 30, borderBottomRightRadius: 30 },
  time: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 14 },
  title: { fontSize: 15, color: onPrimary, textAlign: 'center' },
  clock: { borderRadius: 12, paddingHorizontal: 12 },
  amber: { backgroundColor: '#F9C141' },
  digits: { fontSize: 40, lineHeight: 50 },
});
