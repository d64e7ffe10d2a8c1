import { StyleSheet, View, type ViewProps } from 'react-native';

export const Row = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <View style={[styles.row, style]}>{children}</View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around', position: 'relative' },
});
