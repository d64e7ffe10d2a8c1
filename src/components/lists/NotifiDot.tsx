import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface NotifiDotProps {
  dotStyle?: StyleProp<ViewStyle>;
  isHeb?: boolean;
}

/** A dot at the upper end of a text, which says that there is news. */
export const NotifiDot = ({ dotStyle, isHeb = false }: NotifiDotProps) => (
  <View style={[styles.dot, isHeb ? styles.left : styles.right, dotStyle]} />
);

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -3,
    width: 10,
    height: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: 'white',
    backgroundColor: '#ff2a7f',
  },
  right: { right: -12 },
  left: { left: -12 },
});
