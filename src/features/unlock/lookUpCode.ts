import { showCustomMessage } from '../../core/messages';
import { newestOnly } from '../../core/newest';
import {
  asCustomer,
  callServer,
  refusalCode,
  ReservationRepository,
  TavroStateRepository,
  type Refusals,
} from '../../data';
import type { AppThunk, ScannedVehicleInfo } from '../../store';
import { showHideLoader, TAKEN } from './scanFlags';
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

/**
 * With expired tokens the server takes the customer for a stranger, and the customer's own vehicle for taken. Asks
 * again with new tokens.
 */
const lookUpAsCustomer = (look: () => Promise<ScannedVehicleInfo>, hasTrip: boolean) =>
  asCustomer(look).catch(async (error: unknown) => {
    if (!hasTrip || refusalCode(error) !== TAKEN) throw error;
    await asCustomer(() => TavroStateRepository.get(1, TavroStateRepository.latest()));
    return look();
  });

/** Asks the server which vehicle a code stands on. Who can't be helped is told why. */
export const lookUpCode =
  (text: string, asker: Asker): AppThunk<Promise<ScannedVehicleInfo | undefined>> =>
  async (dispatch, getState) => {
    const { isBoardCode = false, refusals, isWanted = always } = asker;
    const code = vehicleCodeIn(text);
    if (!code) {
      showCustomMessage(0);
      return undefined;
    }
    const isNewest = newWish();
    dispatch(showHideLoader(true));
    const hasTrip = getState().tavroStateManager.tavroState.length > 0;
    const look = () => ReservationRepository.submitQRIdV2(code, isBoardCode);
    const call = callServer(() => lookUpAsCustomer(look, hasTrip), {
      refusals,
      isWanted: () => isNewest() && isWanted(),
    });
    const found = await dispatch(call);
    if (isNewest()) dispatch(showHideLoader(false));
    return found?.answer;
  };
