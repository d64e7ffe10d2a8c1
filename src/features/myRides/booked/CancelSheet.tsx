import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton, SvgMarkup, TavroText, useTexts } from '../../../components';
import { OncePressable } from '../../../components/buttons/touchables';
import { Spinner } from '../../../components/loaders/Spinner';
import { BottomSlide, type BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { rideInfoIcons } from '../../../icons';

const HEIGHT = [335];

interface CancelSheetProps {
  ref: Ref<BottomSlideHandle>;
  isBusy: boolean;
  onKeep: () => void;
  onCancel: () => void;
}

/** Asks whether a booking is really to be cancelled. */
export function CancelSheet({ ref, isBusy, onKeep, onCancel }: CancelSheetProps) {
  const text = useTexts();
  const words = (end: string) => text(`a2a_edit_reserv_bottomsheet_cancel_${end}`);
  return (
    <BottomSlide
      ref={ref}
      snapPointss={HEIGHT}
      content={
        <View style={styles.sheet}>
          <SvgMarkup xml={rideInfoIcons.cancelAttention()} />
          <TavroText fontWeight="600" style={styles.question}>
            {words('description')}
          </TavroText>
          <CustomButton onPress={onKeep} buttonStyle={styles.keep}>
            {words('btn_keep')}
          </CustomButton>
          <OncePressable accessibilityRole="button" disabled={isBusy} onPress={onCancel} style={styles.cancel}>
            {isBusy ? (
              <Spinner color={styles.link.color} />
            ) : (
              <TavroText style={styles.link}>{words('btn_confirm')}</TavroText>
            )}
          </OncePressable>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    alignItems: 'center',
    paddingTop: 24,
    gap: 14,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: 'white',
    boxShadow: '0 0 16px rgba(0, 0, 0, 0.2)',
  },
  question: { paddingHorizontal: 32, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  keep: { width: '80%' },
  cancel: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
  link: { fontSize: 14, color: '#1f1f68', textDecorationLine: 'underline' },
});
