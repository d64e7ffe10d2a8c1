import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';

interface SafeAreaViewProps extends ViewProps {
  edges?: readonly Edge[];
}

const paddings = { top: 'paddingTop', right: 'paddingRight', bottom: 'paddingBottom', left: 'paddingLeft' } as const;
const all = Object.keys(paddings) as Edge[];

/**
 * Fills the page, and keeps its content clear of the system's bars. On Android the library's own view leaves that room
 * twice where the whole page already stands between the bars. This padding replaces any padding in `style`.
 */
export function SafeAreaView({ edges = all, style, ...view }: SafeAreaViewProps) {
  const insets = useSafeAreaInsets();
  const padding = Object.fromEntries(edges.map((edge) => [paddings[edge], insets[edge]]));
  return <View {...view} style={[styles.page, style, padding]} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
