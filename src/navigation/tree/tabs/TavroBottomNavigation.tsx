import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';

import { detachInactiveScreens } from '../detachInactiveScreens';
import { TabBar } from './TabBar';

const Tabs = createBottomTabNavigator();

/** The home screens and the bar that changes between them. */
export const TavroBottomNavigation = ({ children }: { children: ReactNode }) => (
  <Tabs.Navigator
    detachInactiveScreens={detachInactiveScreens}
    screenOptions={{ headerShown: false }}
    tabBar={(props) => <TabBar {...props} />}
  >
    {children}
  </Tabs.Navigator>
);
