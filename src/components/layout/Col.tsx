import { StyleSheet, View, type ViewProps } from 'react-native';

export const Col = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <View style={[styles.column, style]}>{children}</View>
);

const styles = StyleSheet.create({ column: { flexDirection: 'column', position: 'relative' } });
