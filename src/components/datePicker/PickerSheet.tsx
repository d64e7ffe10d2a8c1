import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '../Button';
import { CustomButton } from '../buttons/CustomButton';
import { PopupFrame } from '../popups/PopupFrame';
import { useLabels } from '../text/labels';

interface PickerSheetProps {
  onConfirm: () => void;
  onCancel: () => void;
  children: ReactNode;
}

/** Holds a picker that the system draws without buttons of its own. */
export function PickerSheet({ onConfirm, onCancel, children }: PickerSheetProps) {
  const label = useLabels();
  return (
    <PopupFrame visible label={label('dateAndTime')} dim="rgba(0, 0, 0, 0.5)" onBackgroundPress={onCancel}>
      <View style={styles.sheet}>
        {children}
        <CustomButton onPress={onConfirm} buttonStyle={styles.confirm}>
          {label('confirm')}
        </CustomButton>
        <Button onPress={onCancel} buttonStyle={styles.cancel} textStyle={styles.cancelText}>
          {label('cancel')}
        </Button>
      </View>
    </PopupFrame>
  );
}

const styles = StyleSheet.create({
  sheet: { marginHorizontal: 24, padding: 20, borderRadius: 24, backgroundColor: 'white' },
  confirm: { marginTop: 20 },
  cancel: { height: 44, justifyContent: 'center' },
  cancelText: { fontSize: 16, textAlign: 'center' },
});
