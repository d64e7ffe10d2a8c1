import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { I18nManager, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { ToastHost } from '../components';
import { fonts } from '../components/fonts';
import { Boundary } from '../components/loaders/Boundary';
import { LoadFailure } from '../components/loaders/Loaded';
import { eventBus } from '../core/eventBus';
import { clearStateIterator } from '../data';
import { checkIsUserLoggedIn } from '../features/start/attribution';
import { AppContext, type BottomSheetRef } from '../navigation/appContext';
import { AppNavigator } from '../navigation/tree/AppNavigator';
import { loadFonts } from '../platform/fonts';
import { restart } from '../platform/restart';
import { showForegroundPush } from './foregroundPush';
import { store } from './store';

// The first screen has no text, so nothing waits for the fonts.
loadFonts(fonts, false).catch(console.warn);

function start() {
  // Screens lay Hebrew out themselves, so the platform must not mirror them.
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
  checkIsUserLoggedIn(store.dispatch);
  const endPush = showForegroundPush();
  return () => {
    clearStateIterator();
    eventBus.removeAll();
    endPush();
  };
}

/** Shown when something fails that lies over all pages, such as sheets. A page that fails has a notice of its own. */
const Failure = () => (
  <View style={styles.failure}>
    <LoadFailure onRetry={restart} />
  </View>
);

export function App() {
  const bottomSheetRef: BottomSheetRef = useRef(null);
  useEffect(start, []);
  return (
    <GestureHandlerRootView style={styles.fill}>
      <AppContext.Provider value={bottomSheetRef}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <KeyboardProvider>
            <Provider store={store}>
              <Boundary failure={Failure}>
                <BottomSheetModalProvider>
                  <View style={styles.fill}>
                    <AppNavigator bottomSheetRef={bottomSheetRef} />
                  </View>
                  <ToastHost />
                </BottomSheetModalProvider>
              </Boundary>
            </Provider>
          </KeyboardProvider>
        </SafeAreaProvider>
      </AppContext.Provider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, failure: { flex: 1, justifyContent: 'center' } });
