import type { Town } from '../../e2e/phone';
import { button, isAt, named, words, type Road } from './road';

const tamar = ({ people }: Town) => people.tamar;

/** A new driving licence in place of the one that ran out. */
export const renewingLicence: Road = {
  phone: (town) => ({ customer: tamar(town) }),
  steps: [
    { sees: button('finish_udl_success_button') },
    { sees: button('take_a_selfie_udl_use_photo'), waits: 14 },
    { sees: named('Take the picture') },
    { sees: button('how_to_selfie_udl_submit_button') },
    { sees: button('license_details_update_button'), waits: 14 },
    { sees: button('dlu_screen_button') },
    { sees: (page) => page.getByText(words.uld_banner_button), when: (town) => tamar(town).hasOldLicence, waits: 7 },
  ],
  isDone: async (page, town) =>
    (await isAt(page, 'main')) &&
    !tamar(town).hasOldLicence &&
    !(await page.getByText(words.uld_banner_button).isVisible()),
};
