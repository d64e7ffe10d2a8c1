import { callServer, ReservationRepository } from '../../data';
import type { AppThunk, ScannedVehicleInfo } from '../../store';
import { scanRefusals, showHideLoader } from './scanFlags';
import { vehicleCodeIn } from './vehicleCode';

const NOT_OURS = { response: { data: 4344 } };

/** Asks the server which vehicle a code stands on. Who can't be helped is told why. */
export const lookUpCode =
  (text: string, isScanned: boolean, isBoardCode: boolean): AppThunk<Promise<ScannedVehicleInfo | undefined>> =>
  async (dispatch) => {
    const code = vehicleCodeIn(text);
    const ask = () => (code ? ReservationRepository.submitQRIdV2(code, isBoardCode) : Promise.reject(NOT_OURS));
    dispatch(showHideLoader(true));
    const found = await dispatch(callServer(ask, { refusals: isScanned ? scanRefusals : undefined }));
    dispatch(showHideLoader(false));
    return found?.answer?.id ? found.answer : undefined;
  };
