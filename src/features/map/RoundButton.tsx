import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

interface RoundButtonProps {
  label: string;
  onPress: () => void;
  /** The icon on the button. */
  children: ReactNode;
}

/** A white button that stands on a map. */
export const RoundButton = ({ label, onPress, children }: RoundButtonProps) => (
  <TouchableOpacity
    activeOpacity={0.8}
    accessibilityRole="button"
    accessibilityLabel={label}
    style={styles.button}
    onPress={onPress}
  >
    {children}
  </TouchableOpacity>
);

const SIDE = 50;

const styles = StyleSheet.create({
  button: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#fff',
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.2)',
  },
});
