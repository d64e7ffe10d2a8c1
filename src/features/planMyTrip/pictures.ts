import { mark } from '../../icons';
import { disc, line, solid } from '../../icons/draw';
import { box, car, house, ink, standingPin } from '../../icons/shapes/scenery';

const GROUND = 190;
const PAVING = '#C9D3E6';

const street = box(0, GROUND, 375, 70, 0, PAVING) + line(`M0 ${GROUND}H375`, ink.white, 4);
const town =
  disc(320, 46, 18, ink.sun) +
  house(16, GROUND, 4, ink.soft, '01001000') +
  house(64, GROUND, 2, ink.indigo, '1001') +
  house(318, GROUND, 5, ink.soft, '0010010010');

/** A parking without a car. */
export const emptyStation = mark(
  '375 260',
  box(0, 0, 375, 260, 0, ink.pale) +
    town +
    street +
    line(`M120 ${GROUND + 12}V${GROUND + 46}H262V${GROUND + 12}`, ink.white, 4) +
    standingPin(191, GROUND + 18, 78, ink.pink, ink.white) +
    solid(`M186 ${GROUND - 36}h10v6h-10z`, ink.pink),
)();

/** A booked car at its station. */
export const bookedCar = mark(
  '375 230',
  box(0, 0, 375, 230, 0, ink.pale) +
    town +
    street +
    standingPin(296, GROUND + 4, 70, ink.blue, ink.white) +
    car(112, GROUND - 70, 1.1),
)();

const days = [0, 1, 2, 3, 4, 5, 6, 7].map((day) =>
  box(34 + (day % 4) * 20, 60 + Math.floor(day / 4) * 20, 13, 13, 3, day > 1 && day < 7 ? ink.pink : ink.soft),
);

/** A car that leaves for many days. */
export const rentedCar = mark(
  '375 230',
  box(0, 0, 375, 230, 0, ink.pale) +
    house(318, GROUND, 5, ink.soft, '0010010010') +
    street +
    box(22, 30, 100, 80, 10, ink.white) +
    box(22, 30, 100, 20, 8, ink.blue) +
    days.join('') +
    car(140, GROUND - 70, 1.1),
)();
