import type { Page } from 'playwright-core';

import { texts } from '../sandbox/texts';
import { registrations } from '../sandbox/world/registrations';
import { agree } from './newcomer';
import { arriveAt, openTown } from './phone';
import { press } from './steps';

const words = texts.en;

const town = openTown();

const type = (page: Page, name: string, text: string) => page.getByLabel(name, { exact: true }).last().fill(text);
const onward = (page: Page) => press(page, words.phone_verification_continue_button);

/** The first steps are the same for all who follow a link. */
async function tellNumber(page: Page, phone: string, codePage: string) {
  await type(page, words.phone_verification_phone_number, phone);
  await agree(page);
  await onward(page);
  await arriveAt(page, codePage);
  await page.locator('[autocomplete="one-time-code"]').last().fill(town.operator.world.sms[0].code);
  await onward(page);
}

async function tellName(page: Page, email: string) {
  await type(page, words.personal_details_reg_firstname, 'Lia');
  await type(page, words.personal_details_reg_lastname, 'Bar');
  await type(page, email, 'lia@example.com');
  await onward(page);
}

const newcomer = () => [...registrations(town.operator.world)][0];

it('lets an invited driver register, for whom somebody else pays', async () => {
  const { token } = town.operator.world.customers[0];
  const screen = 'secondaryDriverReg';
  const campaign = { link: `tavro://${screen}`, screen_name: screen, customerToken: token, customerName: 'Maya+Oren' };
  const page = await town.phone({ campaign });
  await arriveAt(page, 'secondaryDriverPreOnboarding');
  await page.getByText('Maya Oren').waitFor();
  await onward(page);
  await arriveAt(page, 'secondaryRegPhoneVerificationLong');
  await tellNumber(page, '054-123 4567', 'secondaryRegVerifyCodeLong');
  await arriveAt(page, 'secondaryRegPersonalDetailsLong');
  await tellName(page, words.onfido_personal_details_reg_email_secondary_driver);
  await arriveAt(page, 'secondaryRegAddressDetailsLong');
  const street = page.getByPlaceholder(words.onfido_address_details_street_placeholder);
  await street.fill('Own Street');
  await street.blur();
  await type(page, words.onfido_address_details_house_number, '1');
  await type(page, words.onfido_address_details_flat_number, '2');
  await type(page, words.onfido_address_details_city, 'Old Town');
  await type(page, words.onfido_address_details_postcode, '67890');
  await type(page, words.onfido_address_details_country, 'Dorvia');
  await press(page, words.onfido_address_details_main_button);
  await arriveAt(page, 'secondaryRegHowToScanLong');
  await press(page, words.onfido_how_to_scan_button);
  await press(page, 'Complete');
  for (const which of ['select', 'retype'] as const) {
    await page.getByText(words[`onfido_${which}_pin_code_subtitle`]).waitFor();
    await page.locator('[maxlength="4"][autocomplete="off"]').last().fill('0123');
    await press(page, words[`onfido_${which}_pin_code_main_button`]);
  }
  await arriveAt(page, 'CustomerQualified');
  await press(page, words.onfido_success_review_main_button);
  await arriveAt(page, 'main');
  const [lia, { form }] = newcomer();
  expect([form.CustomerToken, lia.pin, lia.data.accountDetails]).toEqual([token, '0123', null]);
});

it('registers somebody with a card alone, by the plan of the region that the link names', async () => {
  const campaign = { registrationType: 'shortRegistration', region: 'ostrel' };
  const page = await town.phone({ edition: 'vantik.Tavro.ostrel', campaign });
  await arriveAt(page, 'phoneVerificationLong');
  await tellNumber(page, '7912 3451', 'verifyCodeShort');
  await arriveAt(page, 'personalDetailsShort');
  await tellName(page, words.onfido_personal_details_reg_email);
  await arriveAt(page, 'paymentMethodShort');
  await type(page, words.card_number, '4580 4580 4580 4580');
  await type(page, words.card_cvv, '123');
  await type(page, words.card_holders_name, 'Lia Bar');
  await press(page, words.onfido_payment_method_main_button);
  await arriveAt(page, 'thankYouShort');
  await press(page, words.onfido_success_review_main_button);
  await arriveAt(page, 'main');
  const [{ data }] = newcomer();
  expect([data.personal.pricePlanId, data.accountDetails?.creditCardList.length]).toEqual([31, 1]);
});
