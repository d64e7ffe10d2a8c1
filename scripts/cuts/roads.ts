import type { Page } from 'playwright-core';

import type { PhoneOptions, Town } from '../../e2e/phone';
import { texts } from '../../sandbox/texts';
import { isLive, reservationsOf } from '../../sandbox/world/reservations';

/** Something that a customer does as soon as she sees that she can. */
export interface Step {
  sees: (page: Page) => ReturnType<Page['locator']>;
  /** A press, unless told otherwise. */
  does?: (page: Page, town: Town) => Promise<unknown>;
  /** So many seconds she waits for what comes of it before she tries again. */
  waits?: number;
}

export interface Road {
  phone?: (town: Town) => PhoneOptions;
  /** What lies on top comes first. */
  steps: Step[];
  /** The customer has what she wanted. */
  isDone: (page: Page, town: Town) => Promise<boolean>;
}

const CAR = 1156;
const words: Record<string, string> = texts.en;

const button = (key: string) => (page: Page) => page.getByRole('button', { name: words[key], exact: true }).last();
const car = (page: Page) => page.getByTestId(`a2B ${CAR}`);
const isAt = async (page: Page, route: string) => (await page.evaluate(() => location.hash)) === `#/${route}`;
const maya = (town: Town) => town.operator.world.customers[0];

function holdsCar(town: Town) {
  const { world } = town.operator;
  return reservationsOf(world, maya(town)).filter((one) => isLive(world, one) && one.vehicle.id === CAR).length === 1;
}

const mapWithCars = async (page: Page) => (await isAt(page, 'main')) && car(page).isVisible();

const reserving: Step[] = [
  { sees: button('reservation_a2b_popup_notice_approve_v2'), waits: 14 },
  { sees: button('login_popup_approve') },
  { sees: button('reserve_button'), waits: 7 },
  { sees: button('main_login_phone_button') },
  {
    sees: (page) => page.locator('[autocomplete="one-time-code"]'),
    async does(page, { operator }) {
      await page.locator('[autocomplete="one-time-code"]').fill(operator.world.sms[0].code);
      await button('phone_verification_continue_button')(page).click();
    },
    waits: 7,
  },
  {
    sees: (page) => page.getByLabel(words.phone_verification_phone_number),
    async does(page, town) {
      await page.getByLabel(words.phone_verification_phone_number).fill(maya(town).phones[0]);
      await button('main_login_main_button')(page).click();
    },
    waits: 7,
  },
  { sees: car, waits: 6 },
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
    isDone: async (page) => (await mapWithCars(page)) && !(await page.getByText(words.join_login_banner_login).isVisible()),
  },
  reserve: {
    steps: reserving,
    isDone: async (page, town) => (await isAt(page, 'iamHereA2B')) && holdsCar(town),
  },
};
