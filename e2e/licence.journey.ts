import type { Page } from 'playwright-core';

import { documents } from '../sandbox/calls/licence';
import { texts } from '../sandbox/texts';
import { arriveAt, openTown } from './phone';
import { pressIn } from './steps';

const CAR = 1156;

const town = openTown();

it.each(['en', 'he'] as const)(
  'lets a customer whose licence ran out show the new one and drive on: %s',
  async (language) => {
    const words: Record<string, string> = texts[language];
    const customer = town.people.tamar;
    const page: Page = await town.phone({ language, customer });
    const press = pressIn(page, words);
    const type = (key: string, text: string) => page.getByLabel(words[`license_details_update_${key}`]).fill(text);
    const lost = page.getByText(/No internet connection|אין חיבור/);
    /** Presses a button twice, since the first call gets lost. What was typed and photographed must stay. */
    const pressTwice = async (key: string, call: string) => {
      await page.route(call, (route) => route.abort());
      await press(key);
      await lost.waitFor();
      await page.unroute(call);
      // The button drops a press right after another.
      await page.waitForTimeout(500);
      await press(key);
      await lost.waitFor({ state: 'detached' });
    };

    await arriveAt(page, 'main');
    await page.getByText(words.uld_banner_description).waitFor();
    await page.getByTestId(`a2B ${CAR}`).click();
    await press('reserve_button');
    await press('dlu_popup_button');
    await arriveAt(page, 'licenseDetailsUpdate');
    await page.getByRole('button', { name: 'Half of it' }).click();
    await type('address', 'Mill Road 3');
    await type('vehicle_type', 'B');
    await page.getByRole('button', { name: words.license_details_update_expiry_date }).click();
    await page.locator('input[type=date]').fill(`${new Date().getFullYear() + 5}-03-01`);
    await page.getByRole('button', { name: { en: 'Confirm', he: 'אישור' }[language] }).click();

    await pressTwice('license_details_update_button', '**/Global/Document');
    await arriveAt(page, 'howToSelfieUDL');
    await press('how_to_selfie_udl_submit_button');
    await arriveAt(page, 'takeAselfieUDL');
    await page.getByRole('button', { name: { en: 'Take the picture', he: 'צילום' }[language] }).click();
    await pressTwice('take_a_selfie_udl_use_photo', '**/GetUser/UpdateDriverLicense');
    await arriveAt(page, 'finishUDLSuccess');
    const stored = [...documents(town.operator.world).values()];
    expect(stored.map(({ owner, kind }) => [owner, kind])).toEqual([0, 1, 37, 37].map((kind) => [customer, kind]));

    await press('finish_udl_success_button');
    await arriveAt(page, 'main');
    await page.getByText(words.uld_banner_description).waitFor({ state: 'detached' });
    await press('reserve_button');
    await press('reservation_a2b_popup_notice_approve_v2');
    await arriveAt(page, 'iamHereA2B');
  },
);
