import { Dimensions, StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedProps, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import Svg, { Path, SvgXml } from 'react-native-svg';

import { mark } from '../../../icons';
import { disc, line, put } from '../../../icons/draw';
import { box, ink } from '../../../icons/shapes/scenery';
import { innerQuestion } from '../../../icons/shapes/signs';

const WIDTH = 250;
const HEIGHT = 310;

/** The height for the texts above the card and the button below it. */
const ABOVE = 216;
const BELOW = 116;
/** How much the card grows while it moves. */
const GROWN = 1.08;
const room = Dimensions.get('window').height - ABOVE - BELOW;
const scale = Math.min(1, room / (HEIGHT * GROWN));

const star = (x: number, y: number) => line(`M${x} ${y - 7}V${y + 7}M${x - 7} ${y}H${x + 7}`, ink.white, 3);

const card = mark(
  `${WIDTH} ${HEIGHT}`,
  box(0, 0, WIDTH, HEIGHT, 24, ink.blue) +
    box(0, 200, WIDTH, 110, 24, ink.indigo) +
    disc(30, 32, 8, ink.sun) +
    disc(220, 280, 10, ink.pink) +
    disc(36, 276, 6, ink.cyan) +
    star(216, 34) +
    star(125, 288) +
    box(25, 58, 200, 200, 18, ink.soft) +
    put(innerQuestion, ink.white, { box: '65 98 120 120', weight: 14 }),
)();

/** The scratches go back and forth over the field that hides the prize. */
const SCRATCHES = 'M40 84L206 70L44 122L208 108L42 160L208 148L44 198L208 188L46 238L204 228';
const LENGTH = 1700;

const Scratches = Animated.createAnimatedComponent(Path);

/** The card as it looks at a frame of its animation. */
export function CardDrawing({ frame }: { frame: SharedValue<number> }) {
  const moved = useAnimatedStyle(() => {
    const now = frame.value;
    return {
      transform: [
        { translateY: interpolate(now, [0, 24, 29], [420, -12, 0], 'clamp') },
        {
          rotate: `${interpolate(
            now,
            [30, 52, 96, 118, 119, 126, 134, 142, 150, 158, 166],
            [0, -3, 3, 0, 0, -7, 7, -7, 7, -4, 0],
            'clamp',
          )}deg`,
        },
        { scale: interpolate(now, [118, 142, 166, 167, 181, 196], [1, 1.08, 1, 1, 1.06, 1], 'clamp') },
      ],
    };
  });
  const scratched = useAnimatedProps(() => ({
    strokeDashoffset: interpolate(frame.value, [197, 232], [LENGTH, 0], 'clamp'),
  }));
  return (
    <View pointerEvents="none" style={styles.stage}>
      <View style={{ transform: [{ scale }] }}>
        <Animated.View style={moved}>
          <SvgXml xml={card} />
          <Svg width={WIDTH} height={HEIGHT} style={StyleSheet.absoluteFill}>
            <Scratches
              d={SCRATCHES}
              animatedProps={scratched}
              stroke={ink.white}
              strokeWidth={34}
              strokeLinecap="round"
              strokeLinejoin="round"
              strokeDasharray={[LENGTH]}
              fill="none"
            />
          </Svg>
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: ABOVE,
    bottom: BELOW,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
