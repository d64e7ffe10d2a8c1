import { createDrawerNavigator, useDrawerStatus, type DrawerNavigationOptions } from '@react-navigation/drawer';
import { memo, useEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { Boundary } from '../../components/loaders/Boundary';
import { useEver } from '../../components/useEver';
import { onBack } from '../../platform/backHandler';
import { closedPanel } from './closedPanel';
import { detachInactiveScreens } from './detachInactiveScreens';
import { Menu, type MenuProps } from './layers';
import { PageFailure } from './PageFailure';

const Drawer = createDrawerNavigator();

const options: DrawerNavigationOptions = {
  headerShown: false,
  swipeEnabled: false,
  drawerStyle: { width: '100%', flex: 1, borderTopRightRadius: 0, borderBottomRightRadius: 0 },
};

/** How long after the start the menu's file is fetched. By then the map has been drawn. */
const AFTER_START = 5000;

/** The drawer is drawn anew with each step from page to page. The menu in it needn't be. */
const Panel = memo(function Panel({ navigation }: MenuProps) {
  const isClosed = useDrawerStatus() === 'closed';
  // The menu is first drawn when it opens, since the map needs the time at the start. Then it stays.
  const wasOpened = useEver(!isClosed);
  useEffect(() => {
    const timer = setTimeout(() => Menu.fetchFile().catch(console.warn), AFTER_START);
    return () => clearTimeout(timer);
  }, []);
  // The back button closes the menu. Phones do so by themselves.
  useEffect(() => {
    if (isClosed) return undefined;
    return onBack(() => {
      navigation.closeDrawer();
      return true;
    });
  }, [isClosed, navigation]);
  return (
    <View style={[{ flex: 1 }, isClosed && closedPanel]}>
      {wasOpened && (
        <Boundary failure={PageFailure}>
          <Menu navigation={navigation} />
        </Boundary>
      )}
    </View>
  );
});

/** The side menu over the whole page. Only `Actions.drawerOpen` opens it. */
export const DrawerFrame = ({ children }: { children: ReactNode }) => (
  <Drawer.Navigator
    detachInactiveScreens={detachInactiveScreens}
    screenOptions={options}
    drawerContent={({ navigation }) => <Panel navigation={navigation} />}
  >
    {children}
  </Drawer.Navigator>
);
