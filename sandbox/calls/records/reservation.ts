import { type Ask } from '../../call';
import { enumName } from '../../world/enums';
import { currencyOf, EXTENSION_PRICE, money } from '../../world/prices';
import { priceOf, type Reservation, type Stage } from '../../world/reservations';
import { addressAt, metresBetween } from '../../world/town';
import { hasUnit, unitRecord } from '../../world/units';
import { LOW_FUEL, MEDIUM_FUEL, ONE_WAY, ROUND_TRIP } from '../../world/vehicles';
import { picture } from '../vehicles';

const [PENDING, ACTIVE, READY, ENDED, CANCELLED] = [0, 1, 2, 3, 4];

type Status = [main: number, secondary: number, isPassDamage: boolean];

/** How each stage is told to the app, which chooses its screen by these numbers. */
export const STATUS: Record<typeof ONE_WAY | typeof ROUND_TRIP, Record<Stage, Status>> = {
  [ONE_WAY]: {
    booked: [PENDING, 1, false],
    held: [PENDING, 1, false],
    arrived: [ACTIVE, 20, false],
    checked: [ACTIVE, 20, true],
    driving: [ACTIVE, 40, true],
    stopOver: [ACTIVE, 30, true],
    ended: [ENDED, 40, true],
    cancelled: [CANCELLED, 1, false],
  },
  [ROUND_TRIP]: {
    booked: [READY, 20, false],
    held: [READY, 20, false],
    arrived: [ACTIVE, 40, false],
    checked: [ACTIVE, 40, true],
    driving: [ACTIVE, 40, true],
    stopOver: [ACTIVE, 40, true],
    ended: [ENDED, 40, true],
    cancelled: [CANCELLED, 1, false],
  },
};

const seconds = (time: number) => Math.round(time / 1000);

function fuelRange(fuel: number) {
  if (fuel < LOW_FUEL) return 'low';
  return fuel < MEDIUM_FUEL ? 'medium' : '';
}

export function liveState({ world }: Ask, reservation: Reservation) {
  const { id, project, vehicle, stage, start, heldUntil, paidSince } = reservation;
  const [mainStatus, secondaryStatus, isPassDamage] = STATUS[project][stage];
  return {
    projectId: project,
    reservationId: id,
    reservationID: id,
    carId: vehicle.id,
    vType: vehicle.vType,
    modalityId: vehicle.modality,
    mainStatus,
    secondaryStatus,
    passStatus: { isPassDamage },
    fuelRangeLevel: fuelRange(vehicle.fuel),
    reservationDate: {
      startDate: world.date(start),
      extensionTimeSecondsPassed: stage === 'held' ? seconds(heldUntil - world.now()) : 0,
      billingStartTimeSecondsPassed: paidSince ? seconds(world.now() - paidSince) : 0,
      toEndSecondsRemained: reservation.end ? seconds(reservation.end - world.now()) : 0,
    },
  };
}

const AUTOMATIC = 1;

export function fullRecord(ask: Ask, reservation: Reservation) {
  const { world, language, region } = ask;
  const { id, project, vehicle, stage, from, to = vehicle, customer } = reservation;
  const { model } = vehicle;
  const [mainStatus] = STATUS[project][stage];
  const price = stage === 'ended' || stage === 'cancelled' ? reservation.price : priceOf(world, reservation);
  return {
    id,
    projectType: project,
    mainStatus,
    mainStatusID: mainStatus,
    startDate: world.date(reservation.start),
    endDate: reservation.end ? world.date(reservation.end) : null,
    showFTRTutorial: false,
    enableBle: hasUnit(vehicle),
    ble: hasUnit(vehicle) ? unitRecord(vehicle, customer) : null,
    carDetails: {
      id: vehicle.id,
      vType: vehicle.vType,
      carModel: `${model.manufacturer} ${model.name}`,
      carImageURL: picture(ask, vehicle),
      licensePlate: vehicle.plate,
      boardNumber: vehicle.plate,
      nickname: vehicle.nickName,
      comment: '',
      parkingImageURLList: [],
      fuelTypeDescription: enumName('GeneralFuelType', model.fuel, language),
      transmissionTypeDescription: model.options.includes(AUTOMATIC) ? enumName('CarOptionType', AUTOMATIC, language) : '',
    },
    location: {
      fullAddressStart: addressAt(from, language).fullAddress,
      fullAddressEnd: addressAt(to, language).fullAddress,
      carFullAddress: addressAt(vehicle, language).fullAddress,
      startLAT: from.latitude,
      startLNG: from.longitude,
      parkingLAT: from.latitude,
      parkingLNG: from.longitude,
      distanceToCarInMeters: Math.round(metresBetween(world.position, vehicle)),
    },
    billing: {
      hourPrice: model.price.hour,
      dayPrice: model.price.day,
      estimatedCost: price,
      paymentRemainingAmount: price,
      currency: currencyOf(region),
      extensionTotalCost: money(reservation.extensions * EXTENSION_PRICE, region),
      extensionTotalTime: reservation.extensions * 15,
    },
    messages: { callCenterNumber: '*3700' },
    driverTutorialPreferenceList: customer.data.drivingSettings.driverTutorialPreferenceList,
    a2aMidTerm: false,
  };
}

/** One line of the ride lists. */
export function summary({ world, language }: Ask, { id, project, stage, start, from, price, vehicle }: Reservation) {
  return {
    id,
    projectType: project,
    startDate: world.date(start),
    mainStatusID: STATUS[project][stage][0],
    location: { fullAddressStart: addressAt(from, language).fullAddress },
    paymentRemainingAmount: price,
    carDetails: { vType: vehicle.vType },
  };
}
