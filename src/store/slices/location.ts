import { DbActionTypes, UserLocationActionTypes } from '../actionTypes';
import { from, slice } from '../slice';

/** The customer's last known position; until there is one, the middle of the home region. */
const initial = { userLat: 32.07493983675198, userLng: 34.7754021581995, isAssumed: true };

export const location = slice(initial, {
  [UserLocationActionTypes.USER_LOCATION_CHANGE]: {
    userLat: ({ payload }) => payload.lat,
    userLng: ({ payload }) => payload.lng,
    isAssumed: ({ payload }) => payload.isAssumed === true,
  },
  [DbActionTypes.UPDATE_DEFAULT_LOCATION_FROM_ADMIN]: { userLat: from('lat'), userLng: from('lon') },
});
