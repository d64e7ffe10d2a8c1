import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { SvgMarkup } from '../../../components';
import { creditIcons } from '../../../icons';
import { creditStyles } from '../creditStyles';
import { colorfulRing, SIZE } from './rings';

interface CreditProgressJokerIconProps {
  progress: number;
  isDisabled?: boolean;
}

/** From this percentage on, the disc is drawn full. */
const FULL = 96;
const COLORS = ['#FFC140', '#FF2A7F', '#9100E9', '#338BF1'] as const;

/** The icon of credit for all vehicles, in all their colours. */
export const CreditProgressJokerIcon = ({ progress, isDisabled = false }: CreditProgressJokerIconProps) => (
  <View style={[creditStyles.centered, styles.icon, isDisabled && styles.faded]}>
    {progress > FULL ? (
      <LinearGradient colors={COLORS} style={[StyleSheet.absoluteFill, styles.disc]} />
    ) : (
      <SvgMarkup xml={colorfulRing(progress)} style={StyleSheet.absoluteFill} />
    )}
    <View style={[creditStyles.centered, styles.middle]}>
      <SvgMarkup xml={creditIcons.joker(isDisabled)} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  icon: { width: SIZE, height: SIZE },
  faded: { opacity: 0.6 },
  disc: { borderRadius: SIZE / 2 },
  middle: { width: 36, height: 36, borderRadius: 18, backgroundColor: 'white' },
});
