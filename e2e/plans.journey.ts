import { texts } from '../sandbox/texts';
import { arriveAt, openTown } from './phone';
import { press } from './steps';

const STATION = 433;
const words = texts.en;

const town = openTown();

it('leads somebody whose plan lacks round trips to another plan, and back to the very car', async () => {
  const noa = town.people.noa;
  const page = await town.phone({ customer: noa });
  const wishes: (string | null)[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/CheckCreateReservation'))
      wishes.push(new URLSearchParams(request.postData() ?? '').get('vehicleId'));
  });
  await arriveAt(page, 'main');
  await page.getByTestId(`a2A ${STATION}`).click();
  // Goes to the second car of the station.
  const toCar = page.getByRole('button', { name: /^[^,]+ \d{3}-\d{2}-\d{3}$/ });
  await toCar.click();
  await toCar.nth(1).waitFor();
  await press(page, words.check_availability);
  await press(page, words.reserve_button);
  await arriveAt(page, 'wrongRatePlan');
  await press(page, words.wrong_rate_plan_primary_button);
  await arriveAt(page, 'upgradePricePlan');

  // For this plan the operator wants to talk to the customer first.
  await page.getByRole('radio', { name: 'Tavro Family' }).click();
  await page.getByRole('radio', { name: 'Tavro Family', checked: true }).waitFor();
  await press(page, words.upgrade_price_plan_main_button);
  await press(page, words.donwgrade_popup_decline);
  expect(noa.data.personal.pricePlanId).toBe(1);

  await page.getByRole('radio', { name: 'Tavro Smart' }).click();
  await page.getByRole('radio', { name: 'Tavro Smart', checked: true }).waitFor();
  await press(page, words.upgrade_price_plan_main_button);
  await press(page, words.success_price_plan_popup_button);
  await arriveAt(page, 'main');
  await toCar.nth(1).waitFor();
  await press(page, words.check_availability);
  await press(page, words.reserve_button);
  await arriveAt(page, 'preBookingDetailsA2A');
  expect(wishes).toEqual([expect.any(String), wishes[0]]);
});
