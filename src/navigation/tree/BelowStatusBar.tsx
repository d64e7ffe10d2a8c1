import { useSyncExternalStore, type ReactNode } from 'react';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { IS_IOS } from '../../core/rtl';
import { getStatusBar, onStatusBar } from '../../platform/statusBar';

/**
 * Android draws every app behind the status bar. This paints the bar's colour there and lets the screens begin
 * below it, unless the bar is translucent. Screens on iPhones leave that room themselves.
 */
export function BelowStatusBar({ children }: { children: ReactNode }) {
  const { background, isTranslucent } = useSyncExternalStore(onStatusBar, getStatusBar);
  const insets = useSafeAreaInsets();
  const height = IS_IOS || isTranslucent ? 0 : insets.top;
  const color = useAnimatedStyle(() => ({ backgroundColor: withTiming(background) }));
  return (
    <SafeAreaInsetsContext.Provider value={{ ...insets, top: insets.top - height }}>
      <Animated.View style={[{ height }, color]} />
      {children}
    </SafeAreaInsetsContext.Provider>
  );
}
