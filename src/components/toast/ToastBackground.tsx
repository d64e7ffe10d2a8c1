import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import type { ToastRequest } from '../../core/messages';

type Look = { colors: [string, string]; sign: string };

const failure: Look = { colors: ['#b3213b', '#8a1030'], sign: 'M12 12l12 12M24 12L12 24' };

const looks: Record<ToastRequest['type'], Look> = {
  success: { colors: ['#13785a', '#0b5a49'], sign: 'M10.5 18.5l5.5 5.5L26 12.5' },
  error: failure,
  info: { colors: ['#2a5db8', '#1f3f8f'], sign: 'M18 16.5v9M18 11v.5' },
};

/** The ground of a toast, with its sign at the left end. An unknown type looks like a failure. */
export function ToastBackground({ type }: { type?: ToastRequest['type'] }) {
  const { colors, sign } = (type && looks[type]) || failure;
  return (
    <LinearGradient
      colors={colors}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[StyleSheet.absoluteFill, styles.ground]}
    >
      <Svg width={36} height={36} style={styles.sign}>
        <Circle cx={18} cy={18} r={17} fill="white" fillOpacity={0.16} />
        <Path d={sign} stroke="white" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" fill="none" />
      </Svg>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  ground: { borderRadius: 18, justifyContent: 'center' },
  sign: { marginLeft: 22 },
});
