import { getState, type BleObject, type FlowState } from '../../../store';

/** What the doors must know of a ride. */
export type DoorsRide = Pick<FlowState, 'reservationId' | 'projectId' | 'carId' | 'vType'>;

/** What also identifies the car's Bluetooth unit. */
export type DoorsTrip = DoorsRide & Pick<FlowState, 'reservationDetails'>;

interface Way {
  /** Whether a lock that is pressed here tries the car's own unit first. */
  locksByBle: (ble: BleObject) => boolean;
  /** Without network: nothing is asked of the server, and nothing told to it. */
  isOffline?: true;
  /** Whether the log numbers the failed connections of this screen. */
  numbersFailures?: true;
}

const hasUnit = ({ isBLE }: BleObject) => !!isBLE;

/** How the screens that move the doors differ, by their routes. */
export const ways = {
  drivingA2A: { locksByBle: hasUnit, numbersFailures: true },
  drivingA2B: { locksByBle: hasUnit },
  stopOver: { locksByBle: (ble) => hasUnit(ble) && !!getState().admin.settings.useBleInHelpSection },
  OfflineScreen: { locksByBle: () => true, isOffline: true },
} satisfies Record<string, Way>;

export type DoorsScreen = keyof typeof ways;

export const wayOf = (screen: DoorsScreen): Way => ways[screen];
