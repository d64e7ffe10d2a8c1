import { showCustomMessage } from '../../core/messages';
import { newestOnly } from '../../core/newest';
import { callServer, ReservationRepository, type Refusals } from '../../data';
import type { AppThunk, ScannedVehicleInfo } from '../../store';
import { showHideLoader } from './scanFlags';
import { vehicleCodeIn } from './vehicleCode';

/** Who asks for a code. */
export interface Asker {
  /** The code is the number on the vehicle's board. */
  isBoardCode?: boolean;
  /** What certain refusals lead to; a toast tells all others. */
  refusals?: Refusals;
  /** Whether the customer still waits at the page that asked. */
  isWanted?: () => boolean;
}

export const always = () => true;

const newWish = newestOnly();

async function find(code: string, isBoardCode: boolean) {
  const vehicle = await ReservationRepository.submitQRIdV2(code, isBoardCode);
  if (!vehicle?.id) throw new Error('The answer names no vehicle');
  return vehicle;
}

/** Asks the server which vehicle a code stands on. Who can't be helped is told why. */
export const lookUpCode =
  (text: string, asker: Asker): AppThunk<Promise<ScannedVehicleInfo | undefined>> =>
  async (dispatch) => {
    const { isBoardCode = false, refusals, isWanted = always } = asker;
    const code = vehicleCodeIn(text);
    if (!code) {
      showCustomMessage(0);
      return undefined;
    }
    const isNewest = newWish();
    dispatch(showHideLoader(true));
    const call = callServer(() => find(code, isBoardCode), { refusals, isWanted: () => isNewest() && isWanted() });
    const found = await dispatch(call);
    if (isNewest()) dispatch(showHideLoader(false));
    return found?.answer;
  };
