import { MapV1ActionTypes } from '../../actionTypes';
import { payload, slice } from '../../slice';

export const slidingCardReducer = slice(
  { isBackgroundDisabled: false },
  { [MapV1ActionTypes.DISABLE_BACKGROUND_WHEN_POPUP_ISOPEN]: { isBackgroundDisabled: payload } },
);
