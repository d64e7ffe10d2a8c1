import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton, labelsWith, TavroText } from '../../../components';
import { useNoWayBack } from '../../../components/useNoWayBack';
import { useRound } from '../../../components/useRound';
import { softGround } from '../../../core/ink';
import { colorsV2 } from '../../../core/palette';
import { svgIcons } from '../../../icons';
import { pop } from '../../../navigation/service';
import { useAppSelector, type DamageEntry } from '../../../store';
import { CarouselArrow } from '../CarouselArrow';

const SLIDE = 0.8;
const FADED = 0.15;
/** Which slides are drawn: the one in view, and one on each side. */
const NEIGHBOURS = [-1, 0, 1];

const useLabels = labelsWith({ damage: { en: 'Damage', he: 'נזק', es: 'Daño' } });

interface SlideProps {
  damage: DamageEntry;
  place: number;
  position: SharedValue<number>;
  isInView: boolean;
}

function Slide({ damage, place, position, isInView }: SlideProps) {
  const { width, height } = useWindowDimensions();
  const look = useAnimatedStyle(() => {
    const away = place - position.get();
    return {
      opacity: Math.max(FADED, 1 - Math.abs(away) * (1 - FADED)),
      transform: [{ translateX: away * width * SLIDE }],
    };
  });
  return (
    <Animated.View aria-hidden={!isInView} style={[styles.slide, { width: width * SLIDE }, look]}>
      <Image
        source={damage.imageUrl}
        contentFit="cover"
        accessibilityLabel=""
        style={[styles.photo, { width: width * 0.71, height: height * 0.619 }]}
      />
      <TavroText numberOfLines={3} style={[styles.description, { color: colorsV2().text }]}>
        {damage.description}
      </TavroText>
    </Animated.View>
  );
}

/** The known damages of the vehicle, one by one. */
export default function AllDamages() {
  const damages = useAppSelector((state) => state.damageReportReducer.damagesToDisplayWithoutPadning);
  const { width } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const { place, slide, slideAt, position, swipe, turn, goTo } = useRound(damages.length, width * SLIDE);
  const label = useLabels();
  const color = colorsV2().text;
  const shown = damages.length > 1 ? NEIGHBOURS : NEIGHBOURS.slice(1, damages.length + 1);
  useNoWayBack();

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + 24 }]}>
      <IconButton name="back" xml={svgIcons.backIconWithColor(color)} onPress={() => pop()} style={styles.back} />
      <GestureDetector gesture={swipe}>
        <View style={styles.window}>
          {shown.map((step) => (
            <Slide
              key={place + step}
              damage={damages[slideAt(place + step)]}
              place={place + step}
              position={position}
              isInView={!step}
            />
          ))}
          {damages.length > 1 && (
            <>
              <CarouselArrow side="left" onPress={() => turn(-1)} />
              <CarouselArrow side="right" onPress={() => turn(1)} />
            </>
          )}
        </View>
      </GestureDetector>
      <View style={styles.dots}>
        {damages.map((_, index) => (
          <TouchableOpacity
            key={index}
            accessibilityRole="button"
            accessibilityLabel={`${label('damage')} ${index + 1}`}
            aria-current={index === slide}
            onPress={() => goTo(index)}
            style={styles.dotRoom}
          >
            <View style={[styles.dot, { backgroundColor: color }, index === slide ? styles.current : styles.other]} />
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  back: { alignSelf: 'flex-start', padding: 20 },
  window: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  // Otherwise a browser's mouse drags the picture instead of the slide.
  slide: { position: 'absolute', top: 0, bottom: 0, alignItems: 'center', pointerEvents: 'none' },
  photo: { flexShrink: 1, borderRadius: 20, backgroundColor: softGround },
  description: { fontSize: 16, marginTop: 16, textAlign: 'center' },
  dots: { flexDirection: 'row', justifyContent: 'center', flexWrap: 'wrap' },
  dotRoom: { paddingVertical: 16, paddingHorizontal: 6 },
  dot: { height: 10, borderRadius: 5 },
  current: { width: 24 },
  other: { width: 10, opacity: 0.4, transform: [{ scale: 0.9 }] },
});
