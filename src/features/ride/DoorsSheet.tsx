import { useAppSelector } from '../../store';
import { BleBottomSheet } from '../bluetooth/sheet/BleBottomSheet';

/** Shows how locking and unlocking goes, over the page of a ride. */
export const DoorsSheet = () => <BleBottomSheet {...useAppSelector(({ bleBottomSheet }) => bleBottomSheet)} />;
