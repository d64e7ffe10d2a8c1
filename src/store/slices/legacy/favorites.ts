import { GeneralActionTypes as General } from '../../actionTypes';
import { copy, flip, slice } from '../../slice';

interface Favorite {
  id?: number | string;
  [field: string]: any;
}

export const favorites = slice(
  {
    isLoading: false,
    favorites: [{}] as Favorite[],
    isEditingMode: false,
    searchBox: null as string | null,
  },
  {
    [General.OPEN_FAVORITE_SCREEN_SUCCESS]: copy('favorites'),
    [General.FAVORITES_TOGGLE_EDIT_MODE]: flip('isEditingMode'),
    [General.FAVORITES_REMOVE_FAVORITE]: { isLoading: true },
    [General.FAVORITES_REMOVE_FAVORITE_ERROR]: { isLoading: false },
    [General.FAVORITES_REMOVE_FAVORITE_SUCCESS]: {
      isLoading: false,
      favorites: ({ id }, { favorites }) => favorites.filter((favorite) => String(favorite.id) !== String(id)),
    },
    [General.FAVORITES_ADD_FAVORITE_SUCCESS]: {
      isLoading: false,
      favorites: ({ payload }, { favorites }) => [...favorites, payload],
    },
  },
);
