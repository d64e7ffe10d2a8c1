import { useMemo, useSyncExternalStore, type ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { BelowPages } from '../../components/layout/belowPages';
import { IS_IOS } from '../../core/rtl';
import { getStatusBar, onStatusBar } from '../../platform/statusBar';

/** The strip behind a system bar. It isn't drawn without a height: its animation costs time even then. */
function Ground({ height, background }: { height: number; background: string }) {
  const color = useAnimatedStyle(() => ({ backgroundColor: withTiming(background) }));
  return <Animated.View style={[{ height }, color]} />;
}

/**
 * Android draws every app behind the status bar and behind its own buttons at the bottom. This keeps the screens
 * between the two and paints the status bar's colour. Under a translucent status bar a screen has the whole window
 * and keeps clear of the bars itself, like all screens on iPhones.
 */
export function BetweenSystemBars({ children }: { children: ReactNode }) {
  const { background, isTranslucent } = useSyncExternalStore(onStatusBar, getStatusBar);
  const insets = useSafeAreaInsets();
  const { top, bottom } = IS_IOS || isTranslucent ? { top: 0, bottom: 0 } : insets;
  // Kept while a new colour changes nothing else: all screens are drawn anew when this changes.
  const left = useMemo(
    () => ({ ...insets, top: insets.top - top, bottom: insets.bottom - bottom }),
    [insets, top, bottom],
  );
  return (
    <SafeAreaInsetsContext.Provider value={left}>
      {top > 0 && <Ground height={top} background={background} />}
      <BelowPages value={bottom}>{children}</BelowPages>
      <View style={{ height: bottom }} />
    </SafeAreaInsetsContext.Provider>
  );
}
