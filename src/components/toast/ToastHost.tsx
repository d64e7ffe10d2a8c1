import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { onToast, type ToastRequest } from '../../core/messages';
import { ANIMATION_DURATION_TOGGLE } from '../../core/sizes';
import { NATIVE_DRIVER } from '../nativeDriver';
import { BaseToast, SHORT } from './BaseToast';

const HIDDEN = -160;
const TOP = 44;

interface Shown {
  request: ToastRequest;
  number: number;
}

/**
 * Draws every toast of the app; it stands once, beside the navigator. A new toast takes the place of the one
 * before, and each leaves when its ring is full, at a tap, or at a press on the ring.
 */
export function ToastHost() {
  const [toast, setToast] = useState<Shown>();
  const [isVisible, setVisible] = useState(false);
  const [offset] = useState(() => new Animated.Value(HIDDEN));

  useEffect(
    () =>
      onToast((request) => {
        setToast((before) => ({ request, number: (before?.number ?? 0) + 1 }));
        setVisible(true);
      }),
    [],
  );

  useEffect(() => {
    const next = setTimeout(
      () => (isVisible ? setVisible(false) : setToast(undefined)),
      isVisible ? (toast?.request.duration ?? SHORT) : ANIMATION_DURATION_TOGGLE,
    );
    return () => clearTimeout(next);
  }, [isVisible, toast]);

  useEffect(() => {
    const slide = Animated.timing(offset, {
      toValue: isVisible ? 0 : HIDDEN,
      duration: ANIMATION_DURATION_TOGGLE,
      useNativeDriver: NATIVE_DRIVER,
    });
    slide.start();
    return () => slide.stop();
  }, [isVisible, offset]);

  if (!toast) return null;
  const hide = () => setVisible(false);
  return (
    <Animated.View style={[styles.host, { transform: [{ translateY: offset }] }]} pointerEvents="box-none">
      <BaseToast key={toast.number} {...toast.request} isVisible={isVisible} hide={hide} onPress={hide} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', top: TOP, left: 0, right: 0, zIndex: 1000, elevation: 1000 },
});
