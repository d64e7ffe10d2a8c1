import { AddressRepository, asCustomer, callServer } from '../../data';
import { GeneralActionTypes as General, type AppThunk } from '../../store';
import { tells } from './tells';

type Id = Parameters<typeof AddressRepository.removeFromFavorite>[0];

interface Place {
  latitude: number;
  longitude: number;
  fullAddress: string;
  address: string;
  city: string;
  country: string;
  number: string;
}

export const toggleEditModeFavorites = tells(General.FAVORITES_TOGGLE_EDIT_MODE);

export const addFavoriteFromFavorites = ({ latitude: lat, longitude: lng, address: street, ...rest }: Place) => {
  const { fullAddress, city, country, number } = rest;
  const favourite = { lat, lng, fullAddress, street, city, country, number };
  return callServer(() => asCustomer(() => AddressRepository.addToFavorite(favourite)), {
    succeeded: (id) => ({
      type: General.FAVORITES_ADD_FAVORITE_SUCCESS,
      payload: AddressRepository.parseFavorite({ ...favourite, id }),
    }),
    failed: { type: General.FAVORITES_ADD_FAVORITE_ERROR },
    refusals: 'untold',
  });
};

export const removeFavoriteFavorites = (id: Id): AppThunk<Promise<unknown>> =>
  callServer(() => asCustomer(() => AddressRepository.removeFromFavorite(id)), {
    began: { type: General.FAVORITES_REMOVE_FAVORITE },
    succeeded: { type: General.FAVORITES_REMOVE_FAVORITE_SUCCESS, id },
    failed: { type: General.FAVORITES_REMOVE_FAVORITE_ERROR },
    refusals: 'untold',
  });
