import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton, TavroText, useTexts } from '../../../components';
import { OncePressable } from '../../../components/buttons/touchables';
import { BottomSlide, type BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { conf } from '../../../core/editions';
import { hp, wp } from '../../../core/sizes';
import { svgIcons } from '../../../icons';

const RED = '#e62334';
/** The height of both buttons and the handle, so that a short phone shows them too. */
const CONTENT = 190;
const heights = [hp(20), Math.max(hp(27), CONTENT)];

interface EditSheetProps {
  ref: Ref<BottomSlideHandle>;
  onHandlePress: () => void;
  /** Called when the sheet has gone down or closed. */
  onLowered: () => void;
  onAddTime: () => void;
  onCancel: () => void;
}

/** Offers more time to reach the vehicle, or to cancel the reservation. */
export function EditSheet({ ref, onHandlePress, onLowered, onAddTime, onCancel }: EditSheetProps) {
  const text = useTexts();
  const { button } = conf.colors;
  return (
    <BottomSlide
      ref={ref}
      snapPointss={heights}
      fadeIn={onLowered}
      content={
        <View style={styles.content}>
          <IconButton name="close" xml={svgIcons.handleSliderIcon()} onPress={onHandlePress} style={styles.handle} />
          <OncePressable
            accessibilityRole="button"
            onPress={onAddTime}
            style={[styles.button, { backgroundColor: button, borderColor: button }]}
          >
            <TavroText style={[styles.text, styles.light]}>{text('extend_button_text')}</TavroText>
          </OncePressable>
          <OncePressable accessibilityRole="button" onPress={onCancel} style={[styles.button, styles.outlined]}>
            <TavroText style={[styles.text, styles.red]}>{text('cancel_button_text')}</TavroText>
          </OncePressable>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  handle: { paddingVertical: 12, paddingHorizontal: 40 },
  button: {
    width: wp(85),
    height: 60,
    marginVertical: 5,
    borderWidth: 1,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  outlined: { borderColor: RED, backgroundColor: 'white' },
  text: { fontSize: 16, textAlign: 'center' },
  light: { color: 'white' },
  red: { color: RED },
});
