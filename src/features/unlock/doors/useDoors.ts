import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { bleOfRide } from '../../../data';
import { useAppSelector } from '../../../store';
import type { Direction } from '../../bluetooth/commands';
import { endDoors, forgetOldNews, leaveDoors, operate } from './operation';
import { wayOf, type DoorsScreen, type DoorsTrip } from './ways';

/** The route parameters by which a ride is handed to its screen, to open the doors once. */
export interface DoorsHandOver {
  /** The phone has compared the PIN: open by Bluetooth. */
  shouldUseBle?: boolean;
  /** Closes the screen that hands over. */
  isBleUseScreen?: boolean;
  /** The server has checked this PIN: it opens the doors with it. */
  pinCode?: string | false;
}

const unreadable = (error: unknown) => {
  console.warn('The car’s unit is not known', error);
  return null;
};

/**
 * The doors of a ride, for its screen: `handleLockDoors` and `handleUnLockDoors` move them by the car's unit or through
 * the server, whichever can, and `BleBottomSheet` tells how it goes. A hand-over in the parameters unlocks by itself.
 */
export function useDoors(screen: DoorsScreen, trip?: DoorsTrip, { shouldUseBle, pinCode }: DoorsHandOver = {}) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  const move = useCallback(
    async (direction: Direction, checkedPin?: string) => {
      if (!trip) return;
      const ble = checkedPin ? null : await bleOfRide(trip).catch(unreadable);
      const isByBle = ble && (direction === 'unlock' || wayOf(screen).locksByBle(ble));
      await operate({ direction, ride: trip, screen, ble: isByBle ? ble : null, pinCode: checkedPin });
    },
    [screen, trip],
  );

  useEffect(forgetOldNews, []);
  useFocusEffect(useCallback(() => leaveDoors, []));
  const isUnderWay = useAppSelector(({ tavroStateManager }) =>
    tavroStateManager.tavroState.some(({ reservationId }) => reservationId && reservationId === trip?.reservationId),
  );
  useEffect(() => (isUnderWay ? endDoors : undefined), [isUnderWay]);

  useEffect(() => {
    if (!isFocused || !(shouldUseBle || pinCode)) return;
    // Spent before it is used: each return to the screen would open the car again.
    navigation.setParams({ shouldUseBle: false, pinCode: false } as object);
    void move('unlock', pinCode || undefined);
  }, [isFocused, shouldUseBle, pinCode, navigation, move]);

  return {
    handleLockDoors: useCallback(() => move('lock'), [move]),
    handleUnLockDoors: useCallback(() => move('unlock'), [move]),
  };
}
