import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';

import { detachInactiveScreens } from './detachInactiveScreens';

const Stack = createStackNavigator();

const options: StackNavigationOptions = {
  headerShown: false,
  headerMode: 'screen',
  // In a browser a screen would otherwise grow with its content instead of scrolling it.
  cardStyle: { flex: 1, minHeight: 0, overflow: 'hidden' },
};

export const StackFrame = ({ children }: { children: ReactNode }) => (
  <Stack.Navigator detachInactiveScreens={detachInactiveScreens} screenOptions={options}>
    {children}
  </Stack.Navigator>
);
