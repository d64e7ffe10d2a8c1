import { entry, list } from '../../core/kinds';
import type { Coordinates, Region } from '../../store/records';
import type { Id, RegistrationCustomer } from '../types';
import { anything, ask, change, listOrNothing, path, respond, withQuery } from './call';

/** Tells the call for a current location that its id is that of a car. */
export const ID_TYPE_CAR = 10;
export const ID_TYPE_PARKING = 20;
export const ID_TYPE_RESERVATION = 30;

export interface Point {
  lat: number;
  lng: number;
}

/** An address as the server writes it. */
export interface ServerAddress {
  fullAddress: string;
  address?: string;
  city?: string;
  number?: string;
  country?: string;
}

export interface ServerFavorite extends ServerAddress {
  id: Id;
  street?: string;
  lat: number;
  lng: number;
}

const addresses = entry<{ address?: ServerAddress[] }>({ address: list(entry<ServerAddress>()) });

interface Directions {
  routes: { overview_polyline?: { points?: string } }[];
}

/** One row for each call about addresses and places. */
export const AddressApi = {
  getDirections: (origin: Point, destination: Point) =>
    ask(
      entry<Directions>({ routes: list(entry()) }, 'routes'),
      'GET',
      withQuery('/Address/GetDirection', {
        originLat: origin.lat,
        originLng: origin.lng,
        destinationLat: destination.lat,
        destinationLng: destination.lng,
      }),
    ),

  getAddressByCoords: (lat: number, lng: number) =>
    ask(entry<ServerAddress>(), 'GET', path`/Address/GetLocationByCoordinates/${lat}/${lng}`),

  getAddressList: (text: string) => ask(addresses, 'GET', path`/Address/GetAddresList/${text}`),

  getAddressListV2: (text: string, customer: RegistrationCustomer) =>
    ask(addresses, 'GET', withQuery('/Address/GetAddresAutoFill', { text }), undefined, customer),

  carCurrentLocation: (id: Id, idType: number, projectId: Id) =>
    ask(
      entry<{ location?: Coordinates; address?: ServerAddress }>(),
      'GET',
      withQuery('/Address/CurrentLocation', { ID: id, IdType: idType, ProjectID: projectId }),
    ),

  /** Never fails: it resolves with the error instead. */
  getRegionLocation: (lat?: number | null, lng?: number | null) =>
    ask(
      list(entry<Region>({}, 'id')),
      'GET',
      withQuery('/Global/GetRegionsByLocation', lat && lng ? { Latitude: lat, Longitude: lng } : {}),
    ).catch((error: unknown) => {
      console.warn('No regions', error);
      return error;
    }),
};

export const addToFavorite = (favorite: Omit<ServerFavorite, 'id'>) =>
  ask<Id>(anything, 'PUT', '/Address/AddNewFavorite', favorite);

export const fetchAllFavorites = () => ask(listOrNothing(entry<ServerFavorite>()), 'GET', '/Address/GetFavorites');

export const removeFromFavorite = (id: Id) => change('POST', withQuery('/Address/RemoveFavorite', { ID: id }));

/** Gives the whole answer. The first parameter isn't used. */
export const getLocationByAddress = (_name: unknown, { fullAddress }: { fullAddress: string }) =>
  respond<Coordinates>('GET', path`/Address/GetLocationBy/${fullAddress}`);
