import type { Coordinates } from '../../store/records';
import { AddressDbController, type AddressRecord } from '../addressDb';
import {
  AddressApi,
  addToFavorite,
  fetchAllFavorites,
  removeFromFavorite,
  type Point,
  type ServerAddress,
  type ServerFavorite,
} from '../api/addressApi';
import type { Id, RegistrationCustomer } from '../types';
import { decodedPolyline } from './polyline';

export interface FavoriteRecord {
  fullAddress: string;
  street: string;
  city: string;
  number: string;
  country: string;
  title: string;
  subtitle: string;
  id: Id;
  lat: number;
  long: number;
}

const parseAddress = ({ fullAddress, address, city, number, country }: ServerAddress): AddressRecord => ({
  fullAddress,
  address,
  city: city ?? '',
  number: number ?? '',
  country: country ?? '',
  title: `${address ?? ''} ${number ?? ''}`,
  subtitle: city ?? '',
  id: fullAddress,
});

const parseList = ({ address }: { address?: ServerAddress[] }) => (address ?? []).map(parseAddress);

export const AddressRepository = {
  getAddressList: async (text: string) => parseList(await AddressApi.getAddressList(text)),

  getAddressListV2: async (text: string, customer: RegistrationCustomer) =>
    parseList(await AddressApi.getAddressListV2(text, customer)),

  getAddressByCoords: async (lat: number, lng: number) => parseAddress(await AddressApi.getAddressByCoords(lat, lng)),

  /** The points of the way, or an empty text when there is none. */
  async getDirections(origin: Point, destination: Point): Promise<Coordinates[] | ''> {
    const { routes } = await AddressApi.getDirections(origin, destination);
    const points = routes[0]?.overview_polyline?.points;
    return points ? decodedPolyline(points) : '';
  },

  carCurrentLocation: AddressApi.carCurrentLocation,
  getRegionLocation: AddressApi.getRegionLocation,
  addToFavorite,
  removeFromFavorite,

  getAllFavorites: async () => (await fetchAllFavorites()).map(AddressRepository.parseFavorite),

  parseFavorite: ({
    id,
    fullAddress,
    address,
    street,
    city,
    number,
    country,
    lat,
    lng,
  }: ServerFavorite): FavoriteRecord => ({
    fullAddress,
    street: address || street || '',
    city: city || '',
    number: number || '',
    country: country || '',
    title: `${street || address || ''} ${number || ''}`,
    subtitle: city || '',
    id,
    lat,
    long: lng,
  }),

  getRecentAddress: AddressDbController.getItems,
  addRecentAddress: AddressDbController.add,
};
