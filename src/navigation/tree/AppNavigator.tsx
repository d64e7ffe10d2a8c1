import { DefaultTheme, NavigationContainer, type NavigationAction } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useLanguage } from '../../components';
import { onBack } from '../../platform/backHandler';
import { ROUTE_FOCUS, useAppDispatch } from '../../store';
import { findScreenPath, navigationRef, nestedScreens } from '../service';
import { BetweenSystemBars } from './BetweenSystemBars';
import { draw } from './draw';
import { MainMapPopups, type LayerProps } from './layers';
import { showLanguage, showScene } from './page';
import { SecondTapShield } from './SecondTapShield';
import { updateStatusBar } from './statusBar';
import { root } from './table';

export const Screens = draw(root);

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: '#ffffff' } };

/** Reports a request that no navigator took, without its parameters: they may hold a PIN. */
function reportUnhandled({ type, payload }: NavigationAction) {
  const { name = '' } = (payload ?? {}) as { name?: string };
  const isFoundLater = findScreenPath(nestedScreens, name)?.[1];
  if (!isFoundLater) console.error('No screen answers to', type, name);
}

function goBack() {
  if (!navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/**
 * Tells browsers the language of the page. A component of its own, so that a new language doesn't draw all screens
 * again.
 */
function PageLanguage() {
  const language = useLanguage();
  useEffect(() => showLanguage(language ?? 'en'), [language]);
  return null;
}

/** All screens, and the map's popups over them. */
export function AppNavigator({ bottomSheetRef }: LayerProps) {
  const dispatch = useAppDispatch();
  const previous = useRef<string>(undefined);

  useEffect(() => onBack(goBack), []);

  const remember = () => {
    previous.current = navigationRef.getCurrentRoute()?.name;
  };

  const report = () => {
    const route = navigationRef.getCurrentRoute();
    if (!route) return;
    dispatch({
      type: ROUTE_FOCUS,
      payload: { previousRouteName: previous.current, currentRouteName: route.name },
    });
    updateStatusBar({ routeName: route.name, params: route.params });
    showScene(route.name);
    remember();
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      navigationInChildEnabled
      onReady={remember}
      onStateChange={report}
      onUnhandledAction={reportUnhandled}
    >
      <PageLanguage />
      <BetweenSystemBars>
        <Screens />
      </BetweenSystemBars>
      <SecondTapShield />
      <MainMapPopups bottomSheetRef={bottomSheetRef} />
    </NavigationContainer>
  );
}
