import { getFocusedRouteNameFromRoute, type ParamListBase, type RouteProp } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';

import { Boundary } from '../../components/loaders/Boundary';
import { CoverablePage } from '../../components/sheet/OverPage';
import { screenFiles } from '../service';
import { DrawerFrame } from './DrawerFrame';
import { late, type Load } from './late';
import { PageFailure } from './PageFailure';
import { RouteHeader } from './RouteHeader';
import type { Navigator, Row, Rows } from './rows';
import { StackFrame } from './StackFrame';
import { TavroBottomNavigation } from './tabs/TavroBottomNavigation';

interface ScreenProps {
  route: RouteProp<ParamListBase>;
}

/** All navigators take the same element for a screen. */
const { Screen } = createStackNavigator();

const frames: Record<Navigator['kind'], ComponentType<{ children: ReactNode }>> = {
  stack: StackFrame,
  drawer: DrawerFrame,
  tabs: TavroBottomNavigation,
};

const optionsOf =
  ({ header, lockSwipe }: Row) =>
  ({ route }: ScreenProps): StackNavigationOptions => ({
    headerShown: !!header,
    header: () => header && <RouteHeader {...header} params={route.params} />,
    ...(lockSwipe && {
      gestureEnabled: lockSwipe !== true && lockSwipe !== getFocusedRouteNameFromRoute(route),
    }),
  });

function componentOf(name: string, { nest, load }: Row) {
  if (nest) return draw(nest);
  const Loaded = late(load as Load<{ params: object }>);
  screenFiles.set(name, Loaded.fetchFile);
  return function RouteScreen({ route }: ScreenProps) {
    return (
      <Boundary failure={PageFailure}>
        <CoverablePage>
          <Loaded params={route.params ?? {}} />
        </CoverablePage>
      </Boundary>
    );
  };
}

const screensOf = (rows: Rows) =>
  Object.entries(rows).map(([name, row]) => (
    <Screen
      key={name}
      name={name}
      component={componentOf(name, row)}
      initialParams={row.params}
      options={optionsOf(row)}
    />
  ));

/** The component of a navigator, with all that lies below it. */
export function draw({ kind, screens }: Navigator): ComponentType {
  const Frame = frames[kind];
  const children = screensOf(screens);
  return function Screens() {
    return <Frame>{children}</Frame>;
  };
}
