import { stateOf, type World } from './world';

export interface Offer {
  car: number;
  start: number;
  end: number;
}

export interface RentalOffer extends Offer {
  dayPrice: number;
}

/** The offers of all searches. A booking has to match one of them. */
const offers = stateOf(() => ({ searches: new Map<number, Offer[]>(), rentals: [] as RentalOffer[] }));

const isSame = (a: Offer, b: Offer) => a.car === b.car && a.start === b.start && a.end === b.end;

export function rememberOffers(world: World, search: number, list: Offer[]) {
  offers(world).searches.set(search, list);
}

export function rememberRentals(world: World, list: RentalOffer[]) {
  offers(world).rentals.push(...list);
}

export const rentalFor = (world: World, wish: Offer) => offers(world).rentals.findLast((one) => isSame(one, wish));

/** Whether the search offered the car, but at other times. */
export function isOtherwiseOffered(world: World, search: number, wish: Offer) {
  const list = offers(world).searches.get(search)?.filter(({ car }) => car === wish.car) ?? [];
  return list.length > 0 && !list.some((one) => isSame(one, wish));
}
