import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton, Modal, TavroText } from '../../../components';
import { useRound } from '../../../components/useRound';
import { tripIcons } from '../../../icons';
import { useZoom } from './useZoom';

interface PhotoViewerProps {
  photos: string[];
  /** The photo that is shown at first. */
  first: number;
  onClose: () => void;
}

function Photos({ photos, first, onClose }: PhotoViewerProps) {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const { place, slide, slideAt, position, swipe } = useRound(photos.length, width, first);
  const { isNear, doubleTap, move, look } = useZoom(width, height);
  const row = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * width }] }));
  const places = photos.length > 1 ? [place - 1, place, place + 1] : [place];
  return (
    <View style={styles.page}>
      <GestureDetector gesture={Gesture.Race(isNear ? move : swipe, doubleTap)}>
        <View style={styles.window}>
          <Animated.View style={[StyleSheet.absoluteFill, row]}>
            {places.map((one) => (
              <Animated.View key={one} style={[styles.slide, { width, left: one * width }, one === place && look]}>
                <Image
                  source={photos[slideAt(one)]}
                  contentFit="contain"
                  accessibilityLabel=""
                  style={StyleSheet.absoluteFill}
                />
              </Animated.View>
            ))}
          </Animated.View>
        </View>
      </GestureDetector>
      <IconButton
        name="close"
        xml={tripIcons.xIcon('white')}
        onPress={onClose}
        style={[styles.close, { top: top + 8 }]}
      />
      {photos.length > 1 && (
        <TavroText style={[styles.count, { bottom: bottom + 20 }]}>{`${slide + 1}/${photos.length}`}</TavroText>
      )}
    </View>
  );
}

/** Photos over the whole screen, to swipe through and to look at closely. */
export const PhotoViewer = ({ visible, ...props }: PhotoViewerProps & { visible: boolean }) => (
  <Modal
    visible={visible}
    animationType="fade"
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={props.onClose}
  >
    {/* On Android the gestures of a modal need a root of their own. */}
    <GestureHandlerRootView style={styles.page}>
      <SafeAreaProvider>
        <Photos key={props.first} {...props} />
      </SafeAreaProvider>
    </GestureHandlerRootView>
  </Modal>
);

/** A dark veil, so that white signs can be read on any photo. */
const VEIL = 'rgba(0, 0, 0, 0.45)';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  window: { flex: 1, overflow: 'hidden' },
  // Otherwise a browser's mouse drags the picture instead of the slide.
  slide: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'none' },
  close: { position: 'absolute', left: 12, padding: 16, borderRadius: 24, backgroundColor: VEIL },
  count: {
    position: 'absolute',
    alignSelf: 'center',
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderRadius: 16,
    overflow: 'hidden',
    fontSize: 16,
    color: 'white',
    backgroundColor: VEIL,
    writingDirection: 'ltr',
  },
});
