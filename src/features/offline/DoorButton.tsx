import { StyleSheet, TouchableOpacity } from 'react-native';

import { SvgMarkup, TavroText } from '../../components';
import { hairline } from '../../core/ink';

interface DoorButtonProps {
  picture: string;
  text: string;
  disabled: boolean;
  onPress: () => void;
}

export const DoorButton = ({ picture, text, disabled, onPress }: DoorButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={text}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.disabled]}
  >
    <SvgMarkup xml={picture} />
    <TavroText fontWeight="bold" style={styles.text}>
      {text}
    </TavroText>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 110,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: hairline,
    borderRadius: 16,
    backgroundColor: 'white',
  },
  disabled: { opacity: 0.5 },
  text: { marginTop: 6, textAlign: 'center' },
});
