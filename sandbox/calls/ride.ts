import { flag, number, refuse, text, type Ask, type Calls } from '../call';
import { REFUSED } from '../refusals';
import { conditions } from '../world/conditions';
import { judgePin, openVehicles, rememberDoors } from '../world/doors';
import { keepPhoto, photos } from '../world/photos';
import type { Reservation } from '../world/reservation';
import { drive, end, isLive, isUnderWay, mayEndHere, stopOver } from '../world/reservations';
import { metresBetween } from '../world/town';
import type { Position, World } from '../world/world';
import { own, ownOpen, ownUnderWay } from './records/own';

/** How far from the vehicle a customer may stand, since phones aren't exact. */
const BESIDE = 100;

/** Refuses an arrival unless the customer stands beside the vehicle, and the phone has sent this place. */
function checkArrival(world: World, sent: Position, { vehicle }: Reservation) {
  const isThere = [sent, world.position].every((place) => metresBetween(place, vehicle) <= BESIDE);
  if (!isThere) refuse(REFUSED.farAway);
}

/** The type of scooters from another maker. They open with the arrival, without another call. */
const OPENS_ON_ARRIVAL = 6;

/** The types that are opened by a PIN. All others are opened by the code on them. */
const HAS_PIN = [1, 2];

function checkPin({ world, customer, query }: Ask, { vehicle }: Reservation) {
  if (!HAS_PIN.includes(vehicle.vType)) return;
  const verdict = judgePin(world, customer, query.PinCode);
  if (verdict === 'wrong') refuse(REFUSED.wrongPin);
  if (verdict === 'often') refuse(REFUSED.manyWrongPins);
  if (verdict === 'blocked') refuse(REFUSED.blockedPin);
}

/** Refuses the end of a ride when the vehicle isn't ready for it. */
function checkEnd(world: World, ride: Reservation, wrongPlace = REFUSED.wrongPlace) {
  const { engineOn, tailBoxOpen, endForbidden } = conditions(world);
  if (engineOn) refuse(REFUSED.engineOn);
  if (endForbidden || !mayEndHere(ride)) refuse(wrongPlace);
  if (tailBoxOpen) refuse(REFUSED.tailBoxOpen);
}

/** Kick scooters, bicycles and the like get another code when the end is only checked. */
const CYCLES = [3, 4, 5, 6];

export const calls: Calls = {
  'POST /Reservations/:id/:project/Arrived': (ask) => {
    const { world, body } = ask;
    const reservation = ownOpen(ask, { id: body.CarId });
    if (!isLive(world, reservation)) refuse(REFUSED.notStarted);
    if (isUnderWay(reservation)) return true;
    checkArrival(world, { latitude: number(body.LAT), longitude: number(body.LNG) }, reservation);
    reservation.stage = 'arrived';
    if (reservation.vehicle.vType === OPENS_ON_ARRIVAL) drive(world, reservation);
    return true;
  },

  /** With `verifyPinCode` the PIN is only checked; without, the doors open and the ride goes on. */
  'POST /Reservations/:id/:project/UnLockDoor': (ask) => {
    const { world, query } = ask;
    const ride = ownUnderWay(ask, { id: query.CarID });
    checkPin(ask, ride);
    const isCheck = flag(query.verifyPinCode);
    rememberDoors(world, ride, isCheck ? 'check PIN' : 'unlock', flag(query.isBleFirst));
    if (!isCheck) drive(world, ride);
    return true;
  },

  'POST /Reservations/:id/:project/LockDoor': (ask) => {
    const ride = ownUnderWay(ask, { id: ask.query.CarID });
    rememberDoors(ask.world, ride, 'lock', flag(ask.query.isBleFirst));
    return true;
  },

  'POST /Reservations/:id/:project/StopOver': (ask) => {
    const ride = ownUnderWay(ask);
    if (!['driving', 'stopOver'].includes(ride.stage)) refuse(REFUSED.notStarted);
    stopOver(ask.world, ride);
    return true;
  },

  'POST /Reservations/:id/:project/CheckEndReservation': (ask) => {
    const ride = ownUnderWay(ask, { id: ask.query.CarID });
    checkEnd(ask.world, ride, CYCLES.includes(ride.vehicle.vType) ? REFUSED.wrongPlaceCycle : REFUSED.wrongPlace);
    return true;
  },

  /** The photo of the parked vehicle. */
  'POST /Reservations/:id/:project/EndReservationImage': (ask) => {
    const { world, body } = ask;
    const ride = own(ask);
    if (number(body.vehicleID) !== ride.vehicle.id) refuse(REFUSED.otherVehicle);
    if (!/^image\/\w+$/.test(text(body.extension))) refuse(REFUSED.noPhoto);
    return keepPhoto(world, 'EndReservationImage', ride.id, text(body.imageData)) ?? refuse(REFUSED.noPhoto);
  },

  'POST /Reservations/:id/:project/EndReservation': (ask) => {
    const { world, region } = ask;
    const ride = ownUnderWay(ask);
    checkEnd(world, ride);
    const isPhotoNeeded = world.settings.isTakeAphotoMandatoryObj[region]?.[ride.vehicle.vType];
    const hasPhoto = photos(world).some(
      ({ call, reservation }) => call === 'EndReservationImage' && reservation === ride.id,
    );
    if (isPhotoNeeded && !hasPhoto) refuse(REFUSED.noPhoto);
    end(world, ride);
    openVehicles(world).delete(ride.vehicle.id);
    return true;
  },
};
