import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { useEffect, useState, type ComponentType } from 'react';

import type { BottomSheetRef } from '../appContext';
import { late } from './late';

export interface LayerProps {
  bottomSheetRef: BottomSheetRef;
}

export type MenuProps = Pick<DrawerContentComponentProps, 'navigation'>;

/** The side menu fills the page. */
export const Menu = late<MenuProps>(() => import('../../features/menu/Menu'));

const UNTIL_RETRY = 3000;

/** The popups of the map lie over every screen. No screen waits for them, and a failed download is tried again. */
export function MainMapPopups(props: LayerProps) {
  const [Layer, setLayer] = useState<ComponentType<LayerProps>>();

  useEffect(() => {
    let retry: ReturnType<typeof setTimeout>;
    const fetchFile = () =>
      import('../../features/home/popups/MainMapPopups').then(
        (file) => setLayer(() => file.default),
        (error) => {
          console.error(error);
          retry = setTimeout(fetchFile, UNTIL_RETRY);
        },
      );
    fetchFile();
    return () => clearTimeout(retry);
  }, []);

  return Layer ? <Layer {...props} /> : null;
}
