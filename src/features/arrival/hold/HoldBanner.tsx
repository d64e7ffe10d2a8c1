import { useEffect, useState } from 'react';
import { Animated, StyleSheet, TouchableOpacity } from 'react-native';

import { TavroText, useTexts } from '../../../components';
import { NATIVE_DRIVER } from '../../../components/nativeDriver';
import { hp } from '../../../core/sizes';

const HEIGHT = 185;
const DOWN = hp(22);
const spring = { velocity: 3, tension: 2, friction: 8, useNativeDriver: NATIVE_DRIVER };

interface HoldBannerProps {
  isVisible: boolean;
  onPress: () => void;
}

/** Slides out from under the header when little time is left. A press offers more time. */
export function HoldBanner({ isVisible, onPress }: HoldBannerProps) {
  const text = useTexts();
  const [offset] = useState(() => new Animated.Value(0));
  const [isDrawn, setDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setDrawn(true);

  useEffect(() => {
    const slide = Animated.spring(offset, { ...spring, toValue: isVisible ? DOWN : 0 });
    slide.start(({ finished }) => finished && !isVisible && setDrawn(false));
    return () => slide.stop();
  }, [isVisible, offset]);

  if (!isDrawn) return null;
  return (
    <Animated.View style={[styles.banner, { transform: [{ translateY: offset }] }]}>
      <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.content}>
        <TavroText fontWeight="700" style={styles.title}>
          {text('a2b_extend_toster_title')}
        </TavroText>
        <TavroText style={styles.description}>{text('a2b_extend_toster_description')}</TavroText>
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: -55,
    left: 0,
    right: 0,
    height: HEIGHT,
    opacity: 0.8,
    borderBottomLeftRadius: 30,
    borderBottomRightRadius: 30,
    backgroundColor: '#e62334',
  },
  content: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', paddingBottom: 18, paddingHorizontal: 24 },
  title: { fontSize: 16, color: 'white', textAlign: 'center' },
  description: { fontSize: 14, color: 'white', textAlign: 'center', textDecorationLine: 'underline' },
});
