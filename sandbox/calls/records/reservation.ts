import type { Ask, Language } from '../../call';
import { conditions } from '../../world/conditions';
import { enumName } from '../../world/enums';
import { RENTAL } from '../../world/hubs';
import { currencyOf, EXTENSION_PRICE, money, STOP_OVER_RATE } from '../../world/prices';
import type { Reservation, Stage } from '../../world/reservation';
import { HOLD, isLive, MINUTE, priceOf } from '../../world/reservations';
import { addressAt, metresBetween } from '../../world/town';
import { hasUnit, unitRecord } from '../../world/units';
import { LOW_FUEL, MEDIUM_FUEL, ONE_WAY, ROUND_TRIP } from '../../world/vehicles';
import type { World } from '../../world/world';
import { picture } from '../vehicles';

const [PENDING, ACTIVE, READY, ENDED, CANCELLED] = [0, 1, 2, 3, 4];

type Status = [main: number, secondary: number, isPassDamage: boolean];

/** The numbers for each stage, by which the app chooses its screen. */
const STATUS: Record<typeof ONE_WAY | typeof ROUND_TRIP, Record<Stage, Status>> = {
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

/** A booking for another day only waits. The app hears of it when it begins. */
function statusOf(world: World, reservation: Reservation): Status {
  const { project, stage } = reservation;
  return stage === 'booked' && !isLive(world, reservation) ? [PENDING, 1, false] : STATUS[project][stage];
}

const seconds = (time: number) => Math.round(time / 1000);

function fuelRange(fuel: number) {
  if (fuel < LOW_FUEL) return 'low';
  return fuel < MEDIUM_FUEL ? 'medium' : '';
}

export function liveState({ world }: Ask, reservation: Reservation) {
  const { id, project, vehicle, stage, start, heldUntil, paidSince } = reservation;
  const [mainStatus, secondaryStatus, isPassDamage] = statusOf(world, reservation);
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
const CAR = 1;

const STOP_OVER: Record<Language, (price: string) => Record<string, string>> = {
  en: (price) => ({
    PreStopOverState: `Back soon? Keep the vehicle for ${price} a minute.`,
    StopOverSubTitle: 'It stays yours until you come back.',
    StopOverImportantNote: 'Please leave it where parking is allowed.',
  }),
  he: (price) => ({
    PreStopOverState: `חוזרים עוד מעט? אפשר לשמור את הרכב ב־${price} לדקה.`,
    StopOverSubTitle: 'הוא נשאר שלך עד שחוזרים.',
    StopOverImportantNote: 'נא להשאיר אותו במקום שמותר לחנות בו.',
  }),
  es: (price) => ({
    PreStopOverState: `¿Vuelves pronto? Guárdalo por ${price} el minuto.`,
    StopOverSubTitle: 'Sigue siendo tuyo hasta que vuelvas.',
    StopOverImportantNote: 'Déjalo donde se pueda aparcar.',
  }),
};

const PARKING: Record<Language, (place: number) => string> = {
  en: (place) => `Level -1, space ${place}. The car is opened and locked inside the car park.`,
  he: (place) => `קומה 1-, חניה ${place}. פותחים ונועלים את הרכב בתוך החניון.`,
  es: (place) => `Planta -1, plaza ${place}. El coche se abre y se cierra dentro del aparcamiento.`,
};

const parkingPictures = (host?: string) => [1, 2].map((kind) => `http://${host}/sandbox/parkings/${kind}.svg`);

/** The price of a ride. That of a one-way ride comes in parts. */
function costs(reservation: Reservation, total: number, region: number) {
  const { project, vehicle, parked, extensions } = reservation;
  const extensionCost = extensions * EXTENSION_PRICE;
  const minutesParked = Math.ceil(parked / MINUTE);
  const stopOverCost = minutesParked * vehicle.model.price.minute * STOP_OVER_RATE;
  return {
    extensionTotalCost: money(extensionCost, region),
    extensionTotalTime: extensions * (HOLD / MINUTE),
    ...(project === ONE_WAY && {
      stopOverTotalCost: money(stopOverCost, region),
      stopOverTotalTime: minutesParked,
      drivingWithinPolygonTotalCost: money(Math.max(0, total - stopOverCost - extensionCost), region),
      drivingWithinPolygonTotalTime: drivenMinutes(reservation),
    }),
  };
}

const drivenMinutes = ({ start, end, paidSince = start, parked }: Reservation) =>
  end ? Math.max(0, Math.ceil((end - paidSince - parked) / MINUTE)) : 0;

export function fullRecord(ask: Ask, reservation: Reservation) {
  const { world, language, region, headers } = ask;
  const { id, project, vehicle, stage, from, to = vehicle, customer } = reservation;
  const { model } = vehicle;
  const [mainStatus] = statusOf(world, reservation);
  const price = stage === 'ended' || stage === 'cancelled' ? reservation.price : priceOf(world, reservation);
  return {
    id,
    projectType: project,
    mainStatus,
    mainStatusID: mainStatus,
    startDate: world.date(reservation.start),
    endDate: reservation.end ? world.date(reservation.end) : null,
    showFTRTutorial: project === ROUND_TRIP && conditions(world).firstTrip,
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
      comment: project === ROUND_TRIP ? PARKING[language](vehicle.id % 90) : '',
      parkingImageURLList: project === ROUND_TRIP ? parkingPictures(headers.host) : [],
      fuelTypeDescription: enumName('GeneralFuelType', model.fuel, language),
      transmissionTypeDescription: model.options.includes(AUTOMATIC)
        ? enumName('CarOptionType', AUTOMATIC, language)
        : '',
    },
    location: {
      fullAddressStart: addressAt(from, language).fullAddress,
      fullAddressEnd: addressAt(to, language).fullAddress,
      carFullAddress: addressAt(vehicle, language).fullAddress,
      startLAT: from.latitude,
      startLNG: from.longitude,
      parkingLAT: from.latitude,
      parkingLNG: from.longitude,
      // For a round trip, how far the car stands from its parking. For other vehicles, how far the customer has to
      // walk.
      distanceToCarInMeters: Math.round(metresBetween(project === ROUND_TRIP ? from : world.position, vehicle)),
    },
    billing: {
      hourPrice: model.price.hour,
      dayPrice: model.price.day,
      estimatedCost: price,
      paymentRemainingAmount: price,
      currency: currencyOf(region),
      ...costs(reservation, price, region),
    },
    messages: {
      callCenterNumber: '*3700',
      ...(project === ONE_WAY && STOP_OVER[language](money(model.price.minute * STOP_OVER_RATE, region))),
      // A break doesn't lock a car. The app's own note tells the customer to do so.
      ...(vehicle.vType === CAR && { StopOverImportantNote: undefined }),
    },
    driverTutorialPreferenceList: customer.data.drivingSettings.driverTutorialPreferenceList,
    a2aMidTerm: !!reservation.rental,
    mid: reservation.rental ? RENTAL : null,
  };
}

/** A reservation as a line of the ride lists. */
export function summary({ world, language }: Ask, reservation: Reservation) {
  const { id, project, start, from, price, vehicle } = reservation;
  return {
    id,
    projectType: project,
    startDate: world.date(start),
    mainStatusID: statusOf(world, reservation)[0],
    location: { fullAddressStart: addressAt(from, language).fullAddress },
    paymentRemainingAmount: price,
    carDetails: { vType: vehicle.vType },
  };
}
