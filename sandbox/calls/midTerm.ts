import { record, refuse, type Calls, type Language } from '../call';
import { REFUSED } from '../refusals';
import { enumName } from '../world/enums';
import { money } from '../world/prices';
import { isFree } from '../world/reservations';
import { addressAt, metresBetween, placed } from '../world/town';
import { fleet, ROUND_TRIP } from '../world/vehicles';
import type { Position } from '../world/world';
import { picture } from './vehicles';

/** Where cars are rented for days and weeks. */
const HUBS = [
  { name: 'Old Harbour', at: [0.0052, 0.0009] },
  { name: 'Millbank', at: [0.0061, -0.0118] },
  { name: 'Rivermouth', at: [-0.0172, -0.0021] },
] as const;

const NEAR = 2500;
const OFFERS = 6;
const DAY = 24 * 3600_000;
/** A day of a long rental costs this part of a single day. */
const DISCOUNT = 0.7;

export const hubs = (language: Language) =>
  HUBS.map(({ name, at }, index) => ({
    id: index + 1,
    name,
    address: addressAt(placed(at), language).fullAddress,
    ...placed(at),
    mindays: 3,
    maxdays: 30,
    advancedays: 60,
  }));

export const calls: Calls = {
  'POST /FreeVehicles/GetAllHubs': ({ language }) => hubs(language),

  'POST /FreeVehicles/SearchMidTerm': (ask) => {
    const { world, body, language, region } = ask;
    const [start, end] = [world.time(body.start), world.time(body.end)];
    if (!(end > start)) refuse(REFUSED.badDates);
    const { latitude, longitude } = record(body.hub);
    const hub: Position = { latitude: Number(latitude), longitude: Number(longitude) };
    const days = Math.ceil((end - start) / DAY);
    const items = fleet(world)
      .vehicles.filter((one) => one.project === ROUND_TRIP && metresBetween(one, hub) < NEAR && isFree(world, one, start, end))
      .slice(0, OFFERS)
      .map((vehicle) => ({
        id: vehicle.id,
        vehicleid: vehicle.id,
        image: picture(ask, vehicle),
        brand: `${vehicle.model.manufacturer} ${vehicle.model.name}`,
        category: enumName('CarCategory', vehicle.model.category, language),
        days,
        price: money(days * vehicle.model.price.day * DISCOUNT, region),
      }));
    return { items };
  },
};
