import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, TouchableWithoutFeedback, View } from 'react-native';

import { Modal } from '../Modal';
import { useBackgroundPress } from './useBackgroundPress';

interface PopupFrameProps {
  visible?: boolean;
  label?: string;
  dim: string;
  touchLayer?: string;
  onBackgroundPress?: () => void;
  /** Called by the phone's back button. Without it a popup stays open, since its buttons close it. */
  onBackRequest?: () => void;
  children: ReactNode;
}

const stayOpen = () => undefined;

/** The dimmed layer over the whole screen on which popups lie. It gives way to the keyboard. */
export const PopupFrame = ({
  visible = false,
  label,
  dim,
  touchLayer,
  onBackgroundPress,
  onBackRequest = stayOpen,
  children,
}: PopupFrameProps) => {
  const pressBackground = useBackgroundPress(visible, onBackgroundPress);
  return (
    <Modal
      visible={visible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onBackRequest}
      aria-label={label}
    >
      <KeyboardAvoidingView behavior="height" style={styles.whole}>
        <View style={styles.top}>
          <View style={[StyleSheet.absoluteFill, { backgroundColor: dim }]} />
          <TouchableWithoutFeedback accessible={false} focusable={false} onPress={pressBackground}>
            <View style={[StyleSheet.absoluteFill, { backgroundColor: touchLayer }]} />
          </TouchableWithoutFeedback>
          {children}
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
};

const styles = StyleSheet.create({
  whole: { flex: 1 },
  top: { flex: 1, justifyContent: 'center', zIndex: 1000000 },
});
