import { GeneralActionTypes } from '../actionTypes';
import type { Coordinates, VehicleDetails } from '../records';
import { copy, slice } from '../slice';

function sampleVehicle(
  id: number,
  tavroType: number,
  licencePlate: string,
  nickName: string,
  modelName: string,
  position: Coordinates,
) {
  return {
    id,
    tavroType,
    licencePlate,
    nickName,
    location: { ...position, address: '1 Harbour Square, Dorvia' },
    meta: {
      modelName,
      modelID: id,
      color: null,
      colorID: 1,
      optionsList: [],
      category: 'Compact / קומפקטי',
      categoryID: 1,
      modelImage: `https://files.example.com/vehicles/${id}.png`,
      manufacturer: 'Sample',
    },
    odometer: 12000,
    fuelPercentange: 80,
    billing: {
      dayPrice: '99.0',
      hourPrice: '14.9',
      tripPrice: '666',
      minutePrice: null,
      perKm: 0,
      upTo50Km: 2,
      from50Km: 1,
    },
    fuelType: 1,
    vType: 1,
  };
}

const initial = {
  /** The card that the carousel shows. */
  currentIndex: 0,
  vehicles: [
    sampleVehicle(1, 1, '10-001-01', 'Alma', 'City', { latitude: 32.0741, longitude: 34.7752 }),
    sampleVehicle(2, 2, '10-002-02', 'Bora', 'Estate', { latitude: 32.0752, longitude: 34.7761 }),
    sampleVehicle(3, 1, '10-003-03', 'Cleo', 'Van', { latitude: 32.0763, longitude: 34.7743 }),
  ],
  selectedCarBeforeLogin: null as VehicleDetails | null,
};

export const v2vehicleCard = slice(initial, {
  [GeneralActionTypes.SET_CURRENT_CAR_INDEX]: copy('currentIndex'),
});
