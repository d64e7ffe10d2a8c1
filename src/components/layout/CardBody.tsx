import { StyleSheet, View, type ViewProps } from 'react-native';

export const CardBody = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <View style={[styles.body, style]}>{children}</View>
);

const styles = StyleSheet.create({
  body: {
    flexDirection: 'column',
    alignItems: 'center',
    justifyContent: 'space-around',
    paddingHorizontal: 22,
    paddingBottom: 26.5,
  },
});
