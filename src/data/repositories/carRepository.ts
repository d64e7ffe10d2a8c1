import type { ConfigType } from 'dayjs';

import type { EnumValue, MapVehicle, VehicleDetails } from '../../store/records';
import { CarsApi } from '../api/carsApi';
import { typeById } from '../enums';

const IS_FLEXIBLE = 1;

/** A vehicle as the cards show it, with the names that the server's enums give its ids. */
async function withNames(car: VehicleDetails): Promise<VehicleDetails> {
  const { modelID, categoryID, optionsList } = car.meta ?? {};
  const [model, category, fuelType, ...features] = await Promise.all([
    typeById('CarModel', modelID),
    typeById('CarCategory', categoryID),
    typeById('GeneralFuelType', car.fuelType),
    ...(optionsList ?? []).map((id) => typeById('CarOptionType', id)),
  ]);
  if (!model || !category) throw new Error('A vehicle of an unknown model or category');
  return { ...car, modelName: model.name, categoryName: category.name, fuelType, features: features as EnumValue[] };
}

export const CarRepository = {
  getCarsV2: CarsApi.getCarsV2,
  midTermSearch: CarsApi.searchMidTerm,
  getAllHubs: CarsApi.getAllHubs,
  availableParkings: CarsApi.getAvailableParkings,

  populateCarByEnums: (cars: VehicleDetails[]) => Promise.all(cars.map(withNames)),

  /** The ids of the cars that stand at a round-trip station. */
  extractIds: ({ cars = [] }: Pick<MapVehicle, 'cars'>) => cars.map(({ id }) => id).join(','),

  /** Tells each loaded car of a station when it is free; only a flexible one has times of its own. */
  attachCarAvailability(station: Pick<MapVehicle, 'cars'>, cars: VehicleDetails[], start: ConfigType, end: ConfigType) {
    const standing = new Map(station.cars?.map((car) => [car.id, car]));
    for (const car of cars) {
      const own = standing.get(car.id);
      if (!own) throw new Error(`Car ${car.id} doesn't stand at this station`);
      const times = Number(own.isFlexible) === IS_FLEXIBLE ? { start: own.start, end: own.end } : { start, end };
      Object.assign(car, { availability: { isFlexible: own.isFlexible, ...times }, price: -1 });
    }
    return cars;
  },
};
