import { flag, number, refuse, text, type Ask, type Calls } from '../call';
import { enumName } from '../world/enums';
import { currencyOf, EXTENSION_PRICE, money } from '../world/prices';
import {
  allReservations,
  drive,
  end,
  HOLD,
  isFree,
  isLive,
  isOpen,
  isUnderWay,
  mayEndHere,
  priceOf,
  reservationById,
  reservationsOf,
  reserve,
  stopOver,
  type Reservation,
  type Stage,
} from '../world/reservations';
import { addressAt, metresBetween } from '../world/town';
import { LOW_FUEL, MEDIUM_FUEL, ONE_WAY, ROUND_TRIP, vehicleById } from '../world/vehicles';
import { picture } from './vehicles';

/** Why a reservation call is refused. */
const REFUSED = {
  vehicleTaken: 4000,
  noCard: 4004,
  notYours: 4100,
  wrongPin: 4117,
  tooManyRides: 4318,
  wrongPlace: 4077,
  wrongPlaceCycle: 4316,
  datesTaken: 4105,
  alreadyDriving: 4101,
  notStarted: 4102,
  badDates: 4103,
};

const [PENDING, ACTIVE, READY, ENDED, CANCELLED] = [0, 1, 2, 3, 4];

type Status = [main: number, secondary: number, isPassDamage: boolean];

/** How each stage is told to the app, which chooses its screen by these numbers. */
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

const seconds = (time: number) => Math.round(time / 1000);

function fuelRange(fuel: number) {
  if (fuel < LOW_FUEL) return 'low';
  return fuel < MEDIUM_FUEL ? 'medium' : '';
}

function liveState({ world }: Ask, reservation: Reservation) {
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

function fullRecord(ask: Ask, reservation: Reservation) {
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
    enableBle: false,
    ble: null,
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
function summary({ world, language }: Ask, { id, project, stage, start, from, price, vehicle }: Reservation) {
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

/** The customer's own reservation, by default the one that the path names. */
export const own = ({ world, customer, params }: Ask, id: unknown = params.id) =>
  reservationById(world, customer, id) ?? refuse(REFUSED.notYours);

const ownUnderWay = (ask: Ask) => {
  const reservation = own(ask);
  return isUnderWay(reservation) ? reservation : refuse(REFUSED.notStarted);
};

function checkEnd(reservation: Reservation) {
  if (mayEndHere(reservation)) return;
  refuse(reservation.vehicle.vType > 2 ? REFUSED.wrongPlaceCycle : REFUSED.wrongPlace);
}

/** The vehicle and the time that somebody wishes to reserve, if they may. */
function checkedWish({ world, customer, body }: Ask, id: unknown) {
  const vehicle = vehicleById(world, id) ?? refuse(REFUSED.vehicleTaken);
  const isBooking = vehicle.project === ROUND_TRIP;
  const start = isBooking ? world.time(body.start) : world.now();
  const until = isBooking ? world.time(body.end) : undefined;
  if (!customer.data.accountDetails?.creditCardList.some((card) => card.isActive)) refuse(REFUSED.noCard);
  return { customer, vehicle, start, end: until };
}

const IN_RANGE = 700;
const MOPED = 2;

export const calls: Calls = {
  'GET /Reservations/GetState': (ask) =>
    reservationsOf(ask.world, ask.customer)
      .filter((one) => isLive(ask.world, one))
      .map((one) => liveState(ask, one)),

  'GET /Reservations/:id/:project/Get': (ask) => fullRecord(ask, own(ask)),

  'GET /Reservations/GetAllReservations': (ask) => {
    const { world, customer, query } = ask;
    const [from, to] = [world.time(query.startdate), world.time(query.enddate)];
    const size = number(query.count) || 15;
    const first = ((number(query.page) || 1) - 1) * size;
    const isPast = flag(query.isPast);
    return reservationsOf(world, customer)
      .filter((one) => isOpen(one) !== isPast)
      .filter((one) => (isOpen(one) || !(one.start < from)) && !(one.start > to))
      .sort((a, b) => (isPast ? b.start - a.start : a.start - b.start))
      .slice(first, first + size)
      .map((one) => summary(ask, one));
  },

  'GET /Reservations/NextReservation': ({ world, query }) => {
    const after = query.RequestDate ? world.time(query.RequestDate) : world.now();
    const next = allReservations(world)
      .filter((one) => one.vehicle.id === number(query.CarID) && isOpen(one) && one.start > after)
      .sort((a, b) => a.start - b.start)[0];
    return next ? { startDate: world.date(next.start) } : undefined;
  },

  'POST /Reservations/CheckCreateReservation': (ask) => {
    checkedWish(ask, ask.body.vehicleId);
    return true;
  },

  'PUT /Reservations/Create': (ask) => {
    const { world, customer, body } = ask;
    const wish = checkedWish(ask, body.carID);
    const { vehicle, start, end: until } = wish;
    if (vehicle.project === ROUND_TRIP && !((until ?? NaN) > start)) refuse(REFUSED.badDates);
    const isRiding = reservationsOf(world, customer).some((one) => isOpen(one) && one.project === ONE_WAY);
    if (vehicle.project === ONE_WAY && isRiding) refuse(REFUSED.tooManyRides);
    if (!isFree(world, vehicle, start, until ?? start + 1)) refuse(REFUSED.vehicleTaken);
    const reservation = reserve(world, wish);
    return { reservationID: reservation.id, totalCalculated: priceOf(world, reservation) };
  },

  'POST /Reservations/Calculate': ({ world, body }) => {
    const vehicle = vehicleById(world, body.carID) ?? refuse(REFUSED.vehicleTaken);
    const [start, until] = [world.time(body.start), world.time(body.end)];
    return priceOf(world, { vehicle, project: vehicle.project, start, end: until, extensions: 0, kilometres: 0 } as Reservation);
  },

  /** New times for a booking; without any, more time to reach a held vehicle. */
  'POST /Reservations/:id/:project/Update': (ask) => {
    const { world, body } = ask;
    const reservation = own(ask);
    if (!isOpen(reservation)) refuse(REFUSED.notYours);
    if (!text(body.start) && !text(body.end)) {
      if (reservation.stage !== 'held') refuse(REFUSED.alreadyDriving);
      reservation.heldUntil += HOLD;
      reservation.extensions += 1;
      return true;
    }
    const start = text(body.start) ? world.time(body.start) : reservation.start;
    const until = text(body.end) ? world.time(body.end) : (reservation.end ?? NaN);
    if (!(until > start)) refuse(REFUSED.badDates);
    if (!isFree(world, reservation.vehicle, start, until, reservation)) refuse(REFUSED.datesTaken);
    Object.assign(reservation, { start, end: until });
    return true;
  },

  'DELETE /Reservations/:id/:project/Cancelv2': (ask) => {
    const reservation = own(ask);
    if (reservation.stage === 'driving' || reservation.stage === 'stopOver') refuse(REFUSED.alreadyDriving);
    if (reservation.stage === 'ended') refuse(REFUSED.notYours);
    if (isOpen(reservation)) Object.assign(reservation, { stage: 'cancelled', end: ask.world.now() });
    return true;
  },

  'GET /Reservations/:id/:project/IsInRange': (ask) => {
    const distance = Math.round(metresBetween(ask.world.position, own(ask).vehicle));
    return { clientInCarRange: distance <= IN_RANGE, distance };
  },

  'POST /Reservations/:id/:project/Arrived': (ask) => {
    const reservation = own(ask);
    if (!isLive(ask.world, reservation)) refuse(REFUSED.notYours);
    if (!isUnderWay(reservation)) reservation.stage = 'arrived';
    return true;
  },

  /**
   * With `verifyPinCode` the PIN is only checked; without, the doors open and the ride goes on. Vehicles without doors
   * need none, and a phone that opened them by itself only reports it.
   */
  'POST /Reservations/:id/:project/UnLockDoor': (ask) => {
    const { world, customer, query } = ask;
    const reservation = ownUnderWay(ask);
    const needsPin = reservation.vehicle.vType <= MOPED && !flag(query.isBleFirst);
    if (needsPin && query.PinCode !== customer.pin) refuse(REFUSED.wrongPin);
    if (!flag(query.verifyPinCode)) drive(world, reservation);
    return true;
  },

  'POST /Reservations/:id/:project/LockDoor': (ask) => !!ownUnderWay(ask),

  'POST /Reservations/:id/:project/StopOver': (ask) => {
    stopOver(ask.world, ownUnderWay(ask));
    return true;
  },

  'POST /Reservations/:id/:project/CheckEndReservation': (ask) => {
    checkEnd(ownUnderWay(ask));
    return true;
  },

  'POST /Reservations/:id/:project/EndReservation': (ask) => {
    const reservation = ownUnderWay(ask);
    checkEnd(reservation);
    end(ask.world, reservation);
    return true;
  },
};

