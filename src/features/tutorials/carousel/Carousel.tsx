import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import type { CarouselState } from './useCarousel';

interface CarouselProps {
  carousel: CarouselState;
  children: ReactNode[];
}

export function Carousel({ carousel: { width, side, position, swipe, live }, children }: CarouselProps) {
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: -side * width * position.get() }] }));
  return (
    <GestureDetector gesture={swipe}>
      <View style={styles.window}>
        <Animated.View style={[StyleSheet.absoluteFill, place]}>
          {children.map((slide, index) => (
            <View key={index} aria-hidden={index !== live} style={[styles.page, { width, left: side * width * index }]}>
              {slide}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  page: { position: 'absolute', top: 0, bottom: 0 },
});
