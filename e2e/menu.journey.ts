import { texts } from '../sandbox/texts';
import { drive, reserve } from '../sandbox/world/reservations';
import { vehicleById } from '../sandbox/world/vehicles';
import { arriveAt, openTown } from './phone';
import { press } from './steps';

const CAR = 1156;
const words: Record<string, string> = texts.en;

const town = openTown();

it('opens pages from the menu and leads back to it, a second time as well', async () => {
  const page = await town.phone({ customer: town.people.maya });
  await arriveAt(page, 'main');
  await press(page, 'Menu');
  await press(page, words.menu_my_rides);
  await arriveAt(page, 'myRidesTabs');
  await press(page, 'Back');
  await press(page, words.menu_payment_settings);
  await arriveAt(page, 'paymentSettings');
  await press(page, 'Back');
  await arriveAt(page, 'editInfo');
  await press(page, 'Back');
  await arriveAt(page, 'main');
  await press(page, 'Menu');
  await press(page, words.menu_edit_my_info);
  await arriveAt(page, 'editInfo');
});

it('switches to another membership during a ride, which is there again after switching back', async () => {
  const { world } = town.operator;
  const [, dan] = world.customers;
  drive(world, reserve(world, { customer: dan, vehicle: vehicleById(world, CAR)! }));
  const page = await town.phone({ customer: dan });
  await arriveAt(page, 'drivingA2B');
  await press(page, 'Back');
  await arriveAt(page, 'main');
  const banner = page.getByText(words.header_active_driving).last();
  await banner.waitFor();

  for (const [member, isDriving] of [
    ['Harbour Bakery', false],
    ['private', true],
  ] as const) {
    await press(page, 'Menu');
    await page.locator('[aria-expanded=false]').last().click();
    await press(page, new RegExp(member));
    await page.getByText(`Dan Arbel, ${member}`).last().waitFor();
    await press(page, 'Close');
    await banner.waitFor({ state: isDriving ? 'visible' : 'detached' });
  }
});
