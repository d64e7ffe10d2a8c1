import { Dimensions, StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { TavroText, useTexts } from '../../components';
import { conf } from '../../core/editions';

const { width, height } = Dimensions.get('window');
const LOW_WINDOW = 700;

const BAND = 100;
/** A longer text than this gets smaller letters. */
const ONE_LINE = 12;

const MARGIN = 30;
const around = { top: MARGIN, bottom: MARGIN, left: MARGIN, right: MARGIN };

interface DrivingBottomActionButtonsProps {
  /** Called by the first button, which leads towards the end of the ride or a stop. */
  onePressEndScreen: () => void;
  onPressShowMore: () => void;
  /** The key of the first button's text. */
  firstText?: string;
  /** Replaces the usual place at the foot of the page. */
  a2aStyle?: StyleProp<ViewStyle>;
}

/** The two large buttons on the ride screen. */
export function DrivingBottomActionButtons({
  onePressEndScreen,
  onPressShowMore,
  firstText = 'driving_bottom_btn_stop',
  a2aStyle = styles.band,
}: DrivingBottomActionButtonsProps) {
  const text = useTexts();
  const first = text(firstText);
  const { button, textColor } = conf.colors;
  return (
    <View pointerEvents="box-none" style={a2aStyle}>
      <View pointerEvents="box-none" style={styles.row}>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={around}
          onPress={onePressEndScreen}
          style={[styles.button, { borderColor: button, backgroundColor: button }]}
        >
          <TavroText
            numberOfLines={2}
            adjustsFontSizeToFit
            style={[styles.text, styles.light, first.length > ONE_LINE && styles.long]}
          >
            {first}
          </TavroText>
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={around}
          onPress={onPressShowMore}
          style={[styles.button, styles.plain, { borderColor: button }]}
        >
          <TavroText style={[styles.text, { color: textColor }]}>{text('driving_bottom_btn_actions_v2')}</TavroText>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: BAND,
    // Measured from the bottom, since on Android the page is lower than the window.
    bottom: height * (height < LOW_WINDOW ? 0.14 : 0.17) - BAND,
  },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  button: {
    width: Math.min(160, width * 0.45),
    height: 60,
    marginBottom: 40,
    borderWidth: 2,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  plain: { backgroundColor: 'white' },
  text: { fontSize: 20, textAlign: 'center' },
  light: { color: 'white' },
  long: { fontSize: 15, lineHeight: 20, paddingHorizontal: 8 },
});
