import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import { conf } from '../../core/editions';
import { useLoop } from './useLoop';

const PASSING = 700;
const DASH_STEP = 30;
const WHEELS = [24, 68];

/** A small car drives along a dashed road. */
export function DrivingCar() {
  const moment = useLoop(PASSING, 1, Easing.linear);
  const translateX = moment.interpolate({ inputRange: [0, 1], outputRange: [0, -DASH_STEP] });
  const translateY = moment.interpolate({ inputRange: [0, 0.25, 0.5, 0.75, 1], outputRange: [0, -1.5, 0, -1, 0] });

  return (
    <View style={styles.scene}>
      <Animated.View style={[styles.road, { transform: [{ translateX }] }]}>
        <Svg width={180} height={4}>
          <Path d="M0 2h180" stroke="#c8d0dc" strokeWidth={4} strokeDasharray={[18, DASH_STEP - 18]} />
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.car, { transform: [{ translateY }] }]}>
        <Svg width={92} height={48}>
          <Path
            d="M4 38a4 4 0 0 1-4-4v-9c0-5 4-8 8-9l10-2L30 3c2-2 4-3 7-3h18c4 0 7 1 9 4l9 11 12 3c4 1 7 4 7 8v8a4 4 0 0 1-4 4z"
            fill={conf.colors.primary}
          />
          <Path d="M27 14l8-8c1-1 2-1 3-1h6v9zM49 5h6c2 0 4 1 5 2l6 7H49z" fill="white" />
          {WHEELS.map((cx) => (
            <Circle key={cx} cx={cx} cy={38} r={7.5} fill="white" stroke={conf.colors.textColor} strokeWidth={4} />
          ))}
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { width: 120, height: 150 },
  road: { position: 'absolute', left: 0, top: 103 },
  car: { position: 'absolute', left: 14, top: 54 },
});
