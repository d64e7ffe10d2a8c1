import { useEffect, useRef, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, TouchableWithoutFeedback, View } from 'react-native';

import { Modal } from '../Modal';

interface PopupFrameProps {
  visible?: boolean;
  label?: string;
  dim: string;
  touchLayer?: string;
  onBackgroundPress?: () => void;
  children: ReactNode;
}

/** Back requests leave a popup open: its buttons close it. */
const stayOpen = () => undefined;

/** Who taps a button twice doesn't mean the popup that comes up under the finger. */
const SETTLED_AFTER = 500;

/** The dimmed layer over the whole screen on which popups lie. It gives way to the keyboard. */
export const PopupFrame = ({
  visible = false,
  label,
  dim,
  touchLayer,
  onBackgroundPress,
  children,
}: PopupFrameProps) => {
  const openedAt = useRef(0);
  useEffect(() => {
    if (visible) openedAt.current = Date.now();
  }, [visible]);
  const pressBackground = () => {
    if (Date.now() - openedAt.current >= SETTLED_AFTER) onBackgroundPress?.();
  };
  return (
    <Modal
      visible={visible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={stayOpen}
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
