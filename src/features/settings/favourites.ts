import { AddressRepository, callServer } from '../../data';
import { Actions } from '../../navigation/service';
import { GeneralActionTypes as General, type AppThunk } from '../../store';

/** Loads the customer's favourite places, and opens their page. */
export const openFavoritesScreen = (): AppThunk<Promise<void>> => async (dispatch) => {
  const askedFrom = Actions.currentScene();
  const found = await dispatch(
    callServer(() => AddressRepository.getAllFavorites(), {
      began: { type: General.OPEN_FAVORITE_SCREEN },
      failed: { type: General.OPEN_FAVORITE_SCREEN_ERROR },
    }),
  );
  if (!found) return;
  if (Actions.currentScene() === askedFrom) Actions.favorites();
  dispatch({ type: General.OPEN_FAVORITE_SCREEN_SUCCESS, favorites: found.answer });
};
