import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';

interface SafeAreaViewProps extends ViewProps {
  edges?: readonly Edge[];
}

const paddings = { top: 'paddingTop', right: 'paddingRight', bottom: 'paddingBottom', left: 'paddingLeft' } as const;
const all = Object.keys(paddings) as Edge[];

/**
 * Fills the page, and keeps what is in it clear of the system's bars. On Android the library's own view does so a second
 * time where the whole page stands between them. The padding takes the place of that in `style`.
 */
export function SafeAreaView({ edges = all, style, ...view }: SafeAreaViewProps) {
  const insets = useSafeAreaInsets();
  const padding = Object.fromEntries(edges.map((edge) => [paddings[edge], insets[edge]]));
  return <View {...view} style={[styles.page, style, padding]} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
