import { StyleSheet, View, type ViewProps } from 'react-native';

export const HorizontalDivider = ({ style }: Pick<ViewProps, 'style'>) => <View style={[styles.line, style]} />;

const styles = StyleSheet.create({
  line: { width: '100%', height: 1, borderWidth: 0.6, borderStyle: 'solid', borderColor: '#dcdcdc' },
});
