import dayjs, { type ConfigType } from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { TavroText, useLanguage, useTexts } from '../../components';
import { getCurrent } from '../../core/clock';
import { DatesUtils, stopwatch } from '../../core/dates';
import { useInterval } from '../../core/utils';
import { getTavroState } from '../../data';
import { useAppDispatch } from '../../store';
import { endText } from './endText';
import { useSteady } from './useSteady';

const SECOND = 1000;
/** How many seconds before the end of a hold the trip state is asked for. */
const MOMENTS_TO_ASK = [5, 3, 0];

/** Draws a clock anew each second, unless something covers it. */
function useEverySecond(isSeen = true) {
  const [now, setNow] = useState(getCurrent);
  useInterval(() => setNow(getCurrent()), isSeen ? SECOND : null);
  return now;
}

/** Says when a round trip ends. */
export function RoundTripTime({ end }: { end?: ConfigType }) {
  const text = useTexts();
  const language = useLanguage();
  if (!end) return null;
  return <TavroText style={styles.text}>{text('header_ends_in') + endText(end, language)}</TavroText>;
}

/** Says how long a one-way vehicle is still held for the customer. */
export function HoldTime({ end }: { end: Date }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const now = useEverySecond();
  const holdEnd = useSteady(end) ?? end;

  const secondsLeft = Math.floor(dayjs(holdEnd).diff(now) / SECOND);
  const momentsPassed = MOMENTS_TO_ASK.filter((moment) => secondsLeft <= moment).length;
  useEffect(() => {
    if (momentsPassed) dispatch(getTavroState());
  }, [momentsPassed, dispatch]);

  const left = `${text('vehicle_reserved_for')} ${DatesUtils.getTimeDifference(holdEnd, now)}`;
  return <TavroText style={styles.text}>{secondsLeft > 0 ? left : text('header_times_up')}</TavroText>;
}

/** Says how long a one-way ride has taken. */
export function RideTime({ start, color, isSeen }: { start?: Date; color?: string; isSeen?: boolean }) {
  const now = useEverySecond(isSeen);
  const rideStart = useSteady(start);
  return (
    <TavroText accessibilityRole="timer" style={[styles.text, styles.clock, color ? { color } : undefined]}>
      {stopwatch(rideStart ? Math.max(0, dayjs(now).diff(rideStart, 'second')) : 0)}
    </TavroText>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 20, color: '#ffffffb3', textAlign: 'center', fontVariant: ['tabular-nums'] },
  clock: { fontSize: 20, lineHeight: 26, color: '#ffffff' },
});
