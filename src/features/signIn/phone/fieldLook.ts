import { StyleSheet } from 'react-native';

export const QUIET_BORDER = '#d6d9e0';

/** What both halves of a phone number share: numbers run left to right in every language. */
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
  text: { height: '100%', fontSize: 16, color: '#000000', textAlign: 'left', writingDirection: 'ltr' },
});
