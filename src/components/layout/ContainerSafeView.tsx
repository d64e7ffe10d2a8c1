import { StyleSheet, View, type ViewProps } from 'react-native';

import { SafeAreaView } from './SafeAreaView';

/** Fills its place, and keeps what it holds clear of the system's bars. */
export const ContainerSafeView = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <View style={[styles.fill, style]}>
    <SafeAreaView style={style}>{children}</SafeAreaView>
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
