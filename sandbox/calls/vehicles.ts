import { refuse, text, type Ask, type Calls } from '../call';
import { REFUSED } from '../refusals';
import { enumName } from '../world/enums';
import { priceTexts } from '../world/prices';
import { isFree, isLive, reservationsOf } from '../world/reservations';
import { addressAt } from '../world/town';
import { fleet, ONE_WAY, vehicleById, type Vehicle } from '../world/vehicles';
import type { World } from '../world/world';

export const picture = ({ headers }: Ask, vehicle: Vehicle) =>
  `http://${headers.host}/sandbox/vehicles/${vehicle.model.id}.svg`;

/** A vehicle as its card shows it. */
export function details(ask: Ask, vehicle: Vehicle) {
  const { language, region } = ask;
  const { model } = vehicle;
  const { latitude, longitude } = vehicle;
  return {
    id: vehicle.id,
    tavroType: vehicle.project,
    vType: vehicle.vType,
    vTypeGroup: vehicle.group,
    modalityTypeId: vehicle.modality,
    licencePlate: vehicle.plate,
    nickName: vehicle.nickName,
    remainingKM: Math.round((model.range * vehicle.fuel) / 100),
    fuelType: model.fuel,
    location: { latitude, longitude, address: addressAt(vehicle, language).fullAddress },
    meta: {
      modelID: model.id,
      categoryID: model.category,
      optionsList: model.options,
      modelName: model.name,
      manufacturer: model.manufacturer,
      modelImage: picture(ask, vehicle),
      category: enumName('CarCategory', model.category, language),
    },
    ...priceTexts(model, vehicle.project === ONE_WAY, language, region),
  };
}

const letters = (code: string) => code.replace(/[\s-]/g, '').toLowerCase();

/** Finds a vehicle by a scanned or typed code, which may hold anything. Only the whole code counts. */
function vehicleByCode(world: World, code: string, isPlate: boolean) {
  const byPlate = fleet(world).vehicles.find(({ plate }) => letters(plate) === letters(code));
  return byPlate ?? (!isPlate && /^\d+$/.test(code) ? vehicleById(world, code) : undefined);
}

export const calls: Calls = {
  'GET /Vehicles/GetCarsv2': (ask) =>
    text(ask.query.cars)
      .split(',')
      .flatMap((id) => vehicleById(ask.world, id) ?? [])
      .map((vehicle) => details(ask, vehicle)),

  /** A scanned or typed code: the plate, or the number on the vehicle. */
  'GET /Vehicles/GetInfo': (ask) => {
    const { world, query } = ask;
    const vehicle = vehicleByCode(world, text(query.Value), !!query.ExternalLicencePlate) ?? refuse(REFUSED.notOurCode);
    const { visitor } = ask;
    const isMine =
      !!visitor && reservationsOf(world, visitor).some((one) => one.vehicle === vehicle && isLive(world, one));
    const isVehicleAvalible = isFree(world, vehicle);
    if (!isVehicleAvalible && !isMine) refuse(REFUSED.notAvailable);
    return {
      ...details(ask, vehicle),
      projectId: vehicle.project,
      isVehicleAvalible,
      isLicenseFit: true,
      isRegistrationFit: true,
    };
  },
};
