import { number, refuse, text, type Ask, type Calls } from '../call';
import { people, type Customer } from '../world/customers';
import { encodedLine } from '../world/polyline';
import { walk } from '../world/route';
import { addressAt, addressOf, houses, housesLike } from '../world/town';
import { vehicleById } from '../world/vehicles';
import { stateOf } from '../world/world';

const NOT_FOUND = 404;

interface Favourite {
  id: number;
  [field: string]: unknown;
}

/** The customers' favourite places. Maya has two. */
const favourites = stateOf(
  (world) =>
    new Map<Customer, Favourite[]>([
      [
        people(world).maya,
        houses()
          .slice(0, 2)
          .map((house, index) => ({ ...addressOf(house, 'en'), id: index + 1 })),
      ],
    ]),
);

const suggestions = ({ language }: Ask, typed: string) => ({
  address: housesLike(typed, language).map((house) => addressOf(house, language)),
});

export const calls: Calls = {
  'GET /Address/CurrentLocation': ({ world, query, language }) => {
    const vehicle = vehicleById(world, query.ID) ?? refuse(0, NOT_FOUND);
    const { latitude, longitude } = vehicle;
    return { location: { latitude, longitude }, address: addressAt(vehicle, language) };
  },

  'GET /Address/GetDirection': ({ query }) => {
    const [latitude, longitude, toLatitude, toLongitude] = [
      query.originLat,
      query.originLng,
      query.destinationLat,
      query.destinationLng,
    ].map(number);
    const way = walk({ latitude, longitude }, { latitude: toLatitude, longitude: toLongitude });
    return { routes: way.length ? [{ overview_polyline: { points: encodedLine(way) } }] : [] };
  },

  'GET /Address/GetLocationByCoordinates/:latitude/:longitude': ({ params, language }) =>
    addressAt({ latitude: number(params.latitude), longitude: number(params.longitude) }, language),

  'GET /Address/GetFavorites': ({ world, customer }) => favourites(world).get(customer) ?? [],

  'PUT /Address/AddNewFavorite': ({ world, customer, body }) => {
    const id = world.nextId();
    favourites(world).set(customer, [...(favourites(world).get(customer) ?? []), { ...body, id }]);
    return id;
  },

  'POST /Address/RemoveFavorite': ({ world, customer, query }) => {
    const kept = (favourites(world).get(customer) ?? []).filter(({ id }) => String(id) !== query.ID);
    favourites(world).set(customer, kept);
    return true;
  },

  'GET /Address/GetAddresList/:text': (ask) => suggestions(ask, ask.params.text),

  'GET /Address/GetAddresAutoFill': (ask) => suggestions(ask, text(ask.query.text)),

  'GET /Address/GetLocationBy/:address': ({ params, language }) => {
    const house = houses().find((one) => addressOf(one, language).fullAddress === params.address);
    const { latitude, longitude } = house ?? housesLike(params.address, language)[0] ?? refuse(0, NOT_FOUND);
    return { latitude, longitude };
  },
};
