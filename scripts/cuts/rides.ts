import type { Page } from 'playwright-core';

import type { Town } from '../../e2e/phone';
import { reported } from '../../sandbox/calls/damage';
import { conditions } from '../../sandbox/world/conditions';
import { openVehicles } from '../../sandbox/world/doors';
import { lockScene } from '../../sandbox/world/locks';
import { drive, freeVehicles, MINUTE, move, reservationsOf, reserve } from '../../sandbox/world/reservations';
import { nearest } from '../../sandbox/world/town';
import { hasUnit } from '../../sandbox/world/units';
import { ONE_WAY, ROUND_TRIP, type Vehicle } from '../../sandbox/world/vehicles';
import { showToCamera } from '../film';
import { enterPin, isOver, pinField, riding, stopping } from './riding';
import { button, isAt, maya, named, words, type Road, type Step } from './road';

const [CAR, MOPED, SCOOTER, BICYCLE, EBIKE, OTHER_SCOOTER] = [1, 2, 3, 4, 5, 6];
const LENGTH = 120 * MINUTE;

const free = (town: Town, isWanted: (vehicle: Vehicle) => boolean) =>
  freeVehicles(town.operator.world).filter(isWanted);

/** She has reserved a car and stands beside it, or drives it already. */
const inCar = (isWanted: (car: Vehicle) => boolean, steps: Step[] = [], isDriving = false): Road => ({
  phone(town) {
    const { world } = town.operator;
    const customer = maya(town);
    const [vehicle] = free(town, (one) => isWanted(one));
    const end = vehicle.project === ROUND_TRIP ? world.now() + LENGTH : undefined;
    const ride = reserve(world, { customer, vehicle, end });
    if (isDriving) {
      drive(world, ride);
      openVehicles(world).add(vehicle.id);
    }
    move(world, { latitude: vehicle.latitude, longitude: vehicle.longitude });
    conditions(world).scratchCard = 'none';
    return { customer };
  },
  steps: [...steps, ...riding],
  isDone: isOver,
});

/** She stands beside a small vehicle and has scanned its code. */
const onSmall = (type: number, hasKit = true): Road => ({
  phone(town) {
    const { world } = town.operator;
    const { id, plate, latitude, longitude } = nearest(
      free(town, ({ vType }) => vType === type),
      world.position,
    )!;
    move(world, { latitude, longitude });
    conditions(world).scratchCard = 'none';
    lockScene(world).hasKit = hasKit;
    const link = `tavro://RESERVATION?v=${type === OTHER_SCOOTER ? plate : id}`;
    showToCamera(link);
    return { customer: maya(town), link };
  },
  steps: riding,
  isDone: async (page, town) =>
    (await isOver(page, town)) && (type !== EBIKE || !openVehicles(town.operator.world).size),
});

const car =
  (project: number, withUnit = false) =>
  (one: Vehicle) =>
    one.vType === CAR && one.project === project && hasUnit(one) === withUnit;
const small = (type: number) => (one: Vehicle) => one.vType === type && !hasUnit(one);

const hasStopped = (town: Town) =>
  reservationsOf(town.operator.world, maya(town)).some(({ parked, stage }) => parked > 0 || stage === 'stopOver');

/** On the way she takes a break. */
const pausing: Step[] = [
  { sees: button('stop_over_v2_important_note_resume_button'), waits: 7 },
  { sees: button('driving_stop_over'), when: (town) => !hasStopped(town), waits: 7 },
];

const isCovered = (town: Town) => reservationsOf(town.operator.world, maya(town)).some(({ waiver }) => waiver);
const hasReported = (town: Town) => reported(town.operator.world).length > 0;

const accepting = button('waiver_popup_accept_button');
const awaitOffer = (page: Page, town: Town) =>
  accepting(page)
    .waitFor()
    .catch(() => enterPin(page, town));

/** She finds a dent, and would rather be covered. */
const careful: Step[] = [
  { sees: accepting, waits: 7 },
  // The offer comes up over the PIN, unless it has run out.
  { sees: pinField, when: (town) => !isCovered(town), does: awaitOffer },
  {
    sees: (page) => page.getByLabel(words.damage_description_subtitle).last(),
    async does(page) {
      await page.getByLabel(words.damage_description_subtitle).last().fill('A dent');
      await button('damage_description_save')(page).click();
    },
    waits: 7,
  },
  { sees: button('take_a_selfie_use_photo') },
  { sees: named('Take the picture') },
  { sees: button('damage_report_v2_add_new_damage'), when: (town) => !hasReported(town) },
];

const opened: Road = {
  ...inCar(car(ONE_WAY)),
  // The operator may hear of the open doors later than she sees them.
  steps: riding.filter((step) => step !== stopping),
  async isDone(page, town) {
    const { world } = town.operator;
    const [ride] = reservationsOf(world, maya(town));
    return ride.stage === 'driving' && openVehicles(world).has(ride.vehicle.id) && isAt(page, 'drivingA2B');
  },
};

/** From a vehicle that waits, or from the code on it, to the rating. */
export const rides: Record<string, Road> = {
  roundTrip: inCar(car(ROUND_TRIP, true)),
  oneWay: inCar(car(ONE_WAY)),
  oneWayUnit: inCar(car(ONE_WAY, true)),
  stopOver: inCar(car(ONE_WAY), pausing),
  careful: inCar(car(ONE_WAY), careful),
  moped: onSmall(MOPED),
  scooter: onSmall(SCOOTER),
  bicycle: onSmall(BICYCLE),
  otherScooter: onSmall(OTHER_SCOOTER),
  ebike: onSmall(EBIKE),
  ebikeWithoutKit: onSmall(EBIKE, false),
};

/** Only a part of it: until the doors are open, or from a ride that runs when the app opens. */
export const partsOfRides: Record<string, Road> = {
  open: opened,
  openUnit: { ...opened, phone: inCar(car(ONE_WAY, true)).phone },
  endCar: inCar(car(ONE_WAY), [], true),
  endRound: inCar(car(ROUND_TRIP), [], true),
  endMoped: inCar(small(MOPED), [], true),
  endScooter: inCar(small(SCOOTER), [], true),
  endEbike: inCar(small(EBIKE), [], true),
};
