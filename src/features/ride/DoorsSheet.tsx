import { useAppSelector } from '../../store';
import { BleBottomSheet } from '../bluetooth/sheet/BleBottomSheet';

/** Tells how the doors lock and unlock, over the page of a ride. */
export const DoorsSheet = () => <BleBottomSheet {...useAppSelector(({ bleBottomSheet }) => bleBottomSheet)} />;
