import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import type { ComponentType } from 'react';

import type { BottomSheetRef } from '../appContext';
import { MenuStandIn } from './MenuStandIn';

export interface LayerProps {
  bottomSheetRef: BottomSheetRef;
}

/** The side menu. */
export const Menu: ComponentType<DrawerContentComponentProps> = MenuStandIn;

/** The popups of the map. They lie over every screen. */
export const MainMapPopups: ComponentType<LayerProps> = () => null;
