import { StyleSheet, TouchableOpacity, View, type TouchableOpacityProps } from 'react-native';

import { SvgMarkup, TavroText } from '../../components';

/** A round button over the camera, with its name below. */
export const CameraButton = ({ xml, name, ...touchable }: TouchableOpacityProps & { xml: string; name: string }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.button} {...touchable}>
    <View style={styles.circle}>
      <SvgMarkup xml={xml} />
    </View>
    <TavroText style={styles.name}>{name}</TavroText>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 8, minWidth: 120 },
  circle: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  name: { fontSize: 13, color: 'white', textAlign: 'center' },
});
