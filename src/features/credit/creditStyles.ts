import { StyleSheet } from 'react-native';
import { hairline } from '../../core/ink';

/** What the pages about credit share. */
export const creditStyles = StyleSheet.create({
  rowBoxIcon: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderRadius: 14,
    borderColor: hairline,
    backgroundColor: 'white',
  },
  focused: { borderColor: '#1f1f68' },
  centered: { alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
