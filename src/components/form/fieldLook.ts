import { StyleSheet, type TextStyle } from 'react-native';

import { ink } from '../../core/ink';

export const QUIET_BORDER = '#d6d9e0';
export const ERROR = ink.error;
export const GOOD = '#3c7a14';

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
    borderColor: QUIET_BORDER,
    backgroundColor: '#ffffff',
  },
  /** For a field that can't be changed. */
  locked: { backgroundColor: '#f1f2f6' },
  typed,
  /** Numbers run left to right in every language. */
  number: { ...typed, textAlign: 'left', writingDirection: 'ltr' },
});
