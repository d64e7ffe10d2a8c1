import { messageOf } from '../../core/utils';
import { callServer, ReservationRepository } from '../../data';
import { wait } from '../../platform/wait';
import type { AppThunk, StoreAction } from '../../store';
import { playLockUnlockSound } from '../unlock/playLockUnlockSound';
import { tells } from './tells';

const PANEL_CLOSES = 1000;

interface Steps {
  panel: StoreAction['type'];
  popup: StoreAction['type'];
  typed: StoreAction['type'];
  began: StoreAction['type'];
  accepted: StoreAction['type'];
  refused: StoreAction['type'];
  /** Sent to the store after the popup has opened or closed. */
  afterPopup?: StoreAction;
}

/** The popup that asks for a PIN. Each of the first driving screens had one. */
export function pinPopup({ panel, popup, typed, began, accepted, refused, afterPopup }: Steps) {
  const showPopup = tells(popup, (isOpen: boolean) => ({ isOpen }));
  const tellAccepted = tells(accepted, (analytics: object) => ({ analytics }));
  const tellRefused = tells(refused, (error: unknown) => ({ message: messageOf(error) }));

  return {
    onPinCodeValueChanged: tells(typed, (value: string) => ({ value })),

    openClosePinCodePopup:
      (isOpen: boolean): AppThunk<Promise<void>> =>
      async (dispatch) => {
        dispatch(tells(panel)());
        await wait(PANEL_CLOSES);
        dispatch(showPopup(isOpen));
        if (afterPopup) dispatch(afterPopup);
      },

    /** Opens the doors with the typed PIN. */
    onPinCodeFullyFill:
      (
        reservationId: number,
        projectId: number,
        { carID }: { carID: number },
        pinCode: string,
      ): AppThunk<Promise<void>> =>
      async (dispatch) => {
        const opened = await dispatch(
          callServer(() => ReservationRepository.pinCodeAndUnlockDoors(reservationId, projectId, carID, pinCode), {
            began: tells(began)(),
            succeeded: tellAccepted({ reservationId, projectId, carID }),
            failed: tellRefused,
          }),
        );
        if (opened) dispatch(playLockUnlockSound());
      },
  };
}
