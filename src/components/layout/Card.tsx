import { StyleSheet, View, type ViewProps } from 'react-native';

export const Card = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <View style={[styles.card, style]}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    justifyContent: 'flex-start',
    opacity: 0.95,
    borderRadius: 12,
    backgroundColor: 'white',
    marginHorizontal: '10%',
    minHeight: 285,
    maxHeight: 550,
  },
});
