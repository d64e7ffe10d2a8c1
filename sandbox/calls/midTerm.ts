import { number, record, type Calls, type Language } from '../call';
import { enumName } from '../world/enums';
import { RENTAL, rentalHubs } from '../world/hubs';
import { rememberRentals } from '../world/offers';
import { money } from '../world/prices';
import { isFree } from '../world/reservations';
import { addressAt } from '../world/town';
import { fleet } from '../world/vehicles';
import { checkRental } from './reserving/times';
import { picture } from './vehicles';

const DAY = 24 * 3600_000;

export const hubs = (language: Language) =>
  rentalHubs.map((hub) => ({ ...hub, address: addressAt(hub, language).fullAddress, ...RENTAL }));

export const calls: Calls = {
  'POST /FreeVehicles/GetAllHubs': ({ language }) => hubs(language),

  'POST /FreeVehicles/SearchMidTerm': (ask) => {
    const { world, body, language, region } = ask;
    const [start, end] = [world.time(body.start), world.time(body.end)];
    checkRental(world, { start, end });
    const days = Math.ceil((end - start) / DAY);
    const cars = fleet(world)
      .vehicles.filter((one) => one.hub === number(record(body.hub).id) && isFree(world, one, start, end))
      .map((vehicle) => ({ vehicle, dayPrice: vehicle.model.price.day }));
    rememberRentals(
      world,
      cars.map(({ vehicle, dayPrice }) => ({ car: vehicle.id, start, end, dayPrice })),
    );
    const items = cars.map(({ vehicle, dayPrice }) => ({
      id: vehicle.id,
      vehicleid: vehicle.id,
      image: picture(ask, vehicle),
      brand: `${vehicle.model.manufacturer} ${vehicle.model.name}`,
      category: enumName('CarCategory', vehicle.model.category, language),
      days,
      price: money(days * dayPrice, region),
    }));
    return { items };
  },
};
