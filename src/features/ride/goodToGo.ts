import { showToast } from '../../core/messages';
import { translation } from '../../core/texts';
import { Actions } from '../../navigation/service';
import { getItem, setItem } from '../../platform/storage';
import { wait } from '../../platform/wait';
import { getState } from '../../store';

/** Where the phone stores the ride whose page opened last. Without network this shows that a ride is running. */
const LAST_RIDE = 'reservationId';

const UNTIL_TOLD = 700;
const UNTIL_STORED = 4300;

/**
 * Wishes a safe trip when a ride begins after another one, but not when the customer changes between two running rides.
 */
export async function wasGoodToGoAllreadyShown(reservationId: number) {
  const page = Actions.currentScene();
  const last = await getItem(LAST_RIDE);
  const isOver = !getState().tavroStateManager.tavroState.some((trip) => String(trip.reservationId) === last);
  if (last && last !== String(reservationId) && isOver) {
    await wait(UNTIL_TOLD);
    if (Actions.currentScene() === page) {
      showToast({
        type: 'success',
        text1: translation('a2a_green_toster_title'),
        text2: `${translation('active_ride_good_to_go')} ${translation('active_ride_safe_trip')}`,
        autoHide: true,
      });
    }
    await wait(UNTIL_STORED);
  }
  await setItem(LAST_RIDE, String(reservationId));
}
