import { act, render, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';

import { BelowPages } from '../../components/layout/belowPages';
import { setStatusBar } from '../../platform/statusBar';
import { BetweenSystemBars } from './BetweenSystemBars';

function Screen() {
  const { top, bottom } = useSafeAreaInsets();
  return <Text>{`${top} above, ${bottom} below, ${useContext(BelowPages)} under the page`}</Text>;
}

it('leaves room for the system’s bars only where a screen fills the window', () => {
  const metrics = {
    insets: { top: 24, bottom: 48, left: 0, right: 0 },
    frame: { x: 0, y: 0, width: 375, height: 812 },
  };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <BetweenSystemBars>
        <Screen />
      </BetweenSystemBars>
    </SafeAreaProvider>,
  );
  screen.getByText('0 above, 0 below, 48 under the page');
  act(() => setStatusBar({ isTranslucent: true }));
  screen.getByText('24 above, 48 below, 0 under the page');
});
