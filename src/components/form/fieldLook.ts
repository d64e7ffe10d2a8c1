import { StyleSheet, type TextStyle } from 'react-native';

import { hairline, softGround } from '../../core/ink';

const typed: TextStyle = {
  height: '100%',
  fontSize: 16,
  color: '#000000',
  // The box around it shows the focus.
  outlineStyle: 'solid',
  outlineWidth: 0,
};

/** The styles that all boxes to type in share. */
export const fieldLook = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: hairline,
    backgroundColor: '#ffffff',
  },
  /** For a field that can't be changed. */
  locked: { backgroundColor: softGround },
  typed,
  /** Numbers run left to right in every language. */
  number: { ...typed, textAlign: 'left', writingDirection: 'ltr' },
});
