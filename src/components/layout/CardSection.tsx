import { StyleSheet, View, type ViewProps } from 'react-native';

export const CardSection = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <View style={[styles.section, style]}>{children}</View>
);

const styles = StyleSheet.create({
  section: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    padding: 5,
    borderRadius: 10,
    backgroundColor: '#fff',
    position: 'relative',
  },
});
