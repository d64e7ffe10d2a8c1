import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { stopwatch } from '../../core/dates';
import { ink } from '../../core/ink';
import { TavroText } from '../TavroText';

const SECOND = 1000;
const WARNING_LIMIT = 180;

interface CountDownProps {
  /** Seconds still to go, or gone already when it counts up. */
  from: number;
  up?: boolean;
  color?: string;
  /** The colour of the last three minutes. */
  warningColor?: string;
  onFinish?: () => void;
  style?: StyleProp<TextStyle>;
}

/** Minutes and seconds, a step each second. */
export function CountDown({ from, up = false, color, warningColor = ink.error, onFinish, style }: CountDownProps) {
  const [tick, setTick] = useState({ from, passed: 0 });
  const passed = tick.from === from ? tick.passed : 0;
  const seconds = Math.max(0, up ? from + passed : from - passed);
  const isOver = !up && seconds === 0;

  useEffect(() => {
    if (isOver) return undefined;
    const start = Date.now();
    const timer = setInterval(() => setTick({ from, passed: Math.round((Date.now() - start) / SECOND) }), SECOND);
    return () => clearInterval(timer);
  }, [from, isOver]);

  const finish = useRef(onFinish);
  useEffect(() => {
    finish.current = onFinish;
  }, [onFinish]);
  useEffect(() => {
    if (isOver) finish.current?.();
  }, [isOver]);

  const isWarning = !up && seconds < WARNING_LIMIT;
  return (
    <TavroText
      fontWeight="bold"
      accessibilityRole="timer"
      style={[styles.digits, style, { color: isWarning ? warningColor : color }]}
    >
      {stopwatch(seconds)}
    </TavroText>
  );
}

const styles = StyleSheet.create({
  digits: { fontSize: 20, fontVariant: ['tabular-nums'] },
});
