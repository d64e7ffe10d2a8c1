import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { useLoop } from '../../components/loaders/useLoop';
import { Marker } from '../../platform/map';
import { radarSpan, type Coordinates } from '../../store';
import { fill, stroke } from './circleLook';

const SWEEP = 6000;
const PULSE = 3000;
const SMALL_RADIUS = 200;

/**
 * The side of the picture, so that it covers the searched circle on the map. The map's span grows with the radius, but
 * more slowly.
 */
const sideFor = (radius: number) => (radius <= SMALL_RADIUS ? 280 : 230 - radarSpan(radius) * 1000);

/** A disc without its last tenth, clockwise from the top. */
const beam = (radius: number) => {
  const angle = 0.9 * 2 * Math.PI;
  const [x, y] = [radius + radius * Math.sin(angle), radius - radius * Math.cos(angle)];
  return `M${radius} ${radius}V0A${radius} ${radius} 0 1 1 ${x} ${y}z`;
};

/** The picture of a running search, around the searched place. */
export function RadarCircle({ location, radius }: { location: Coordinates; radius: number }) {
  const side = sideFor(radius);
  const half = side / 2;
  const turn = useLoop(SWEEP, 1, Easing.linear);
  const pulse = useLoop(PULSE, 1, Easing.linear);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  const opacity = pulse.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <Marker coordinate={location} tracksViewChanges testID="radar">
      <View pointerEvents="none" style={{ width: side, height: side }}>
        <Animated.View
          style={[styles.pulse, { borderRadius: half, backgroundColor: fill, opacity, transform: [{ scale: pulse }] }]}
        />
        <Svg width={side} height={side} style={StyleSheet.absoluteFill}>
          <Circle cx={half} cy={half} r={half - 1} fill={fill} stroke={stroke} />
          <Circle cx={half} cy={half} r={5} fill="#808080" />
        </Svg>
        <Animated.View style={[StyleSheet.absoluteFill, styles.sweep, { transform: [{ rotate }] }]}>
          <Svg width={side} height={side}>
            <Path d={beam(half)} fill="white" />
          </Svg>
        </Animated.View>
      </View>
    </Marker>
  );
}

const styles = StyleSheet.create({
  pulse: { ...StyleSheet.absoluteFill, borderWidth: 1, borderColor: 'white' },
  sweep: { opacity: 0.3 },
});
