import { StyleSheet, type TextStyle } from 'react-native';

/** What all fields of the form share; the one that was touched last has a dark frame. */
export const formLook = StyleSheet.create({
  field: { borderWidth: 1, borderColor: '#d8dee8', borderRadius: 12, backgroundColor: 'white', alignItems: 'center' },
  focused: { borderColor: '#1f1f68' },
});

/** For a text field within such a frame, around which browsers would draw another one. */
export const frameless: TextStyle = { outlineStyle: 'solid', outlineWidth: 0 };

export interface Focusable {
  isFocused?: boolean;
  onFocus?: () => void;
}
