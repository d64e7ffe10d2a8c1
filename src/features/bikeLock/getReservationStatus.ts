import { callServer, ReservationRepository } from '../../data';
import { RideActionTypes as Ride, type AppThunk } from '../../store';
import { decipherLockKeys, EBikeDBController } from './lockKeys';

const saveBluetoothData = (payload: string | null) => ({ type: Ride.SAVE_BLUETOOTH_DATA, payload, fromQrFlow: false });

/** Fetches the keys to the lock of an e-bike, and keeps them for the end of the ride, in place of older ones. */
export const getReservationStatus =
  (vehicleId: number): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    dispatch(saveBluetoothData(null));
    await EBikeDBController.deleate().catch(console.warn);
    const call = callServer(() => ReservationRepository.getReservationStatus(vehicleId), { refusals: 'untold' });
    const found = await dispatch(call);
    const text = found && (await decipherLockKeys(found.answer, getState().admin.settings.ebikePayload));
    if (!text) return undefined;
    dispatch(saveBluetoothData(text));
    await EBikeDBController.set(text).catch(console.warn);
    return text;
  };
