import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import type { ComponentType } from 'react';

import type { BottomSheetRef } from '../appContext';
import { MenuStandIn } from './MenuStandIn';

export interface LayerProps {
  bottomSheetRef: BottomSheetRef;
}

/** The side menu fills the page, so it may come by `late`. */
export const Menu: ComponentType<DrawerContentComponentProps> = MenuStandIn;

/** The popups of the map lie over every screen, so they come with the start. */
export const MainMapPopups: ComponentType<LayerProps> = () => null;
