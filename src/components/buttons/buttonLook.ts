import { StyleSheet } from 'react-native';

/** The styles that the kit's wide buttons share. */
export const buttonLook = StyleSheet.create({
  shadow: { boxShadow: '0 2px 2px rgba(0, 0, 0, 0.1)', justifyContent: 'center', alignItems: 'center' },
  label: { fontSize: 18, letterSpacing: 0.1, color: '#ffffff', textAlign: 'center' },
});
