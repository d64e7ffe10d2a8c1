import type { Page } from 'playwright-core';

import type { Town } from '../../e2e/phone';
import { isLive, reservationsOf } from '../../sandbox/world/reservations';
import { ROUND_TRIP } from '../../sandbox/world/vehicles';
import { buying } from './buying';
import { addingCard } from './cards';
import { renewingLicence } from './licence';
import { registering } from './registering';
import { registeringShort } from './registeringShort';
import { partsOfRides, rides } from './rides';
import { button, isAt, maya, named, words, type Road, type Step } from './road';
import { signingIn } from './signingIn';
import { changingPlan, joining } from './upgrading';

const CAR = 1156;
const car = (page: Page) => page.getByTestId(`a2B ${CAR}`);

function holdsCar(town: Town) {
  const { world } = town.operator;
  return reservationsOf(world, maya(town)).filter((one) => isLive(world, one) && one.vehicle.id === CAR).length === 1;
}

const mapWithCars = async (page: Page) => (await isAt(page, 'main')) && car(page).isVisible();

/** Whoever has an account signs in first. */
const reserving: Step[] = [
  { sees: button('reservation_a2b_popup_notice_approve_v2'), waits: 14 },
  ...signingIn((town) => maya(town).phones[0]),
  { sees: (page) => page.getByText(words.join_login_banner_login), waits: 7 },
  { sees: button('reserve_button'), waits: 7 },
  { sees: car, waits: 6 },
];

/** The customer's round trips beside those of the past. */
const booked = ({ operator: { world }, people }: Town) =>
  reservationsOf(world, people.maya).filter((one) => isLive(world, one) && one.project === ROUND_TRIP);

const booking: Step[] = [
  { sees: button('pre_booking_lets_go'), waits: 14 },
  { sees: button('reserve_button'), waits: 7 },
  { sees: (page) => page.getByTestId(/^offer/).first() },
  {
    // The button lies below the fold.
    sees: named(`${words.plan_my_trip_hours}, More`),
    does: (page) => button('plan_my_trip_a2a_main_button')(page).click(),
    waits: 7,
  },
  {
    sees: (page) => page.getByRole('tab', { name: words.bottom_navigation_hourly_rent }),
    when: (town) => !booked(town).length,
  },
];

/** From the app's icon to what the customer wants. */
export const roads: Record<string, Road> = {
  start: { steps: [], isDone: mapWithCars },
  newcomer: {
    phone: () => ({ knowsApp: false }),
    steps: [],
    isDone: (page) => isAt(page, 'introTutorial'),
  },
  member: {
    phone: (town) => ({ customer: maya(town) }),
    steps: [],
    isDone: async (page) =>
      (await mapWithCars(page)) && !(await page.getByText(words.join_login_banner_login).isVisible()),
  },
  reserve: {
    steps: reserving,
    isDone: async (page, town) => (await isAt(page, 'iamHereA2B')) && holdsCar(town),
  },
  book: {
    phone: (town) => ({ customer: maya(town) }),
    steps: booking,
    isDone: async (page, town) => (await isAt(page, 'iamHereA2A')) && booked(town).length === 1,
  },
  register: registering,
  registerShort: registeringShort,
  card: addingCard,
  ...buying,
  plan: changingPlan,
  join: joining,
  licence: renewingLicence,
  ...rides,
  ...partsOfRides,
};
