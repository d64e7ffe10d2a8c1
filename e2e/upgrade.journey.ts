import { texts } from '../sandbox/texts';
import { arriveAt, openTown } from './phone';
import { press } from './steps';

const CAR = 1156;
const words = texts.en;

const town = openTown();

it('lets a subscriber join who wants a shared car, and leads back to it', async () => {
  const ella = town.people.ella;
  const page = await town.phone({ customer: ella });
  const type = (name: string, text: string) => page.getByLabel(name, { exact: true }).fill(text);
  const typePin = async (route: string, pin: string) => {
    await arriveAt(page, route);
    const cells = page.locator('[maxlength="4"][autocomplete="off"]').last();
    // The first touch empties the cells.
    await cells.click();
    await cells.fill(pin);
    await press(page, words.phone_verification_continue_button);
  };
  await arriveAt(page, 'main');
  await page.getByTestId(`a2B ${CAR}`).click();
  await press(page, words.reserve_button);
  await arriveAt(page, 'STSWelcome');
  await page.getByRole('switch').click();
  await press(page, words.sts_welcome_button);
  await arriveAt(page, 'STSpricePlan');
  await press(page, words.price_plan_button);
  await arriveAt(page, 'STSpaymentMethod');
  await type(words.card_number, '4580 4580 4580 4580');
  await type(words.card_cvv, '123');
  await type(words.card_holders_name, 'Ella Stern');
  await press(page, words.onfido_payment_method_main_button);
  await press(page, words.contact_us_success_popup_bt);
  await typePin('STSpinCode', '0123');
  await typePin('STSretypePinCode', '0124');
  await page.getByText(words.verify_phone_wrong_code_text).waitFor();
  // The button drops a press that comes right after another.
  await page.waitForTimeout(400);
  await typePin('STSretypePinCode', '0123');
  await arriveAt(page, 'STSsuccess');
  await press(page, words.sts_success_button);
  await press(page, words.reserve_button);
  await page.getByText(words.reservation_a2b_popup_notice_title_v2).waitFor();
  expect([ella.pin, ella.data.accountDetails?.creditCardList.length]).toEqual(['0123', 1]);
});
