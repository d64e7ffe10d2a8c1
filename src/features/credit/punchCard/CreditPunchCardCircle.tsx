import { StyleSheet, View } from 'react-native';

import { SvgIcon, SvgMarkup, TavroText } from '../../../components';
import { conf } from '../../../core/editions';
import { creditIcons } from '../../../icons';
import { creditStyles } from '../creditStyles';
import { useLabels } from '../labels';
import { gift } from './looks';

interface CreditPunchCardCircleProps {
  isDone?: boolean;
  index?: number;
  /** The last circle, which holds the free ride as a gift. */
  isFreeRide?: boolean;
  size?: number;
}

/** The width of the gift's drawing. */
const GIFT = 55;

/** One ride: collected, or still to be driven. */
export function CreditPunchCardCircle({ isDone, index, isFreeRide, size = 44 }: CreditPunchCardCircleProps) {
  const label = useLabels();
  const round = { width: size, height: size, borderRadius: size / 2 };
  if (isFreeRide) {
    return (
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={label('freeRide')}
        style={[creditStyles.centered, round]}
      >
        <View style={{ transform: [{ scale: size / GIFT }] }}>
          <SvgIcon name={gift} svgs={creditIcons} />
        </View>
      </View>
    );
  }
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={isDone ? label('done') : String(index)}
      style={[creditStyles.centered, styles.circle, round, isDone && styles.done]}
    >
      {isDone ? <SvgMarkup xml={creditIcons.checkMark()} /> : <TavroText style={styles.number}>{index}</TavroText>}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { borderWidth: 1, borderColor: conf.colors.textColor, backgroundColor: 'white' },
  done: { backgroundColor: conf.colors.textColor },
  number: { fontSize: 16 },
});
