import type { Page } from 'playwright-core';

import type { Town } from '../../e2e/phone';
import { reviews } from '../../sandbox/calls/afterRide';
import { doorCalls, openVehicles } from '../../sandbox/world/doors';
import { lockCalls } from '../../sandbox/world/locks';
import { isLive, reservationsOf } from '../../sandbox/world/reservations';
import { VehicleType } from '../../src/core/operatorNumbers';
import { button, isAt, maya, named, words, type Step } from './road';

export const pinField = (page: Page) => page.getByLabel(words.unlock_vehicle_scree_title).last();

/** Digits that stand there already are sent by the button. */
export async function enterPin(page: Page, town: Town) {
  const { pin } = maya(town);
  if ((await pinField(page).inputValue()) === pin) await button('driving_unlock_doors')(page).click();
  else await pinField(page).fill(pin);
}

/** How many half seconds she waits for a vehicle to open. */
const UNTIL_OPEN = 20;

/** She stands before a vehicle that was never open. */
function isShut({ operator: { world }, people }: Town) {
  const ride = reservationsOf(world, people.maya).find((one) => isLive(world, one));
  // Another maker's scooters have no doors or lock of the operator's.
  if (!ride || ride.vehicle.vType === VehicleType.wind || openVehicles(world).has(ride.vehicle.id)) return false;
  return !doorCalls(world).some(({ action }) => action !== 'check PIN') && !lockCalls(world).some(({ code }) => !code);
}

/** Nobody ends a ride that never began: the list of actions opens a vehicle, too. */
async function openAgain(page: Page, town: Town) {
  for (let times = 0; times < UNTIL_OPEN && isShut(town); times += 1) await page.waitForTimeout(500);
  if (isShut(town)) await button('driving_bottom_btn_actions_v2')(page).click();
}

/** The first press towards a stop or the end. */
export const stopping: Step = { sees: button('driving_bottom_btn_stop') };

/** What leads from any vehicle that waits to the end of the ride and its rating. */
export const riding: Step[] = [
  {
    sees: (page) => page.getByRole('radio', { name: words.rate_ride_good, exact: true }),
    async does(page) {
      await page.getByRole('radio', { name: words.rate_ride_good, exact: true }).click();
      await button('rate_ride_experience_done')(page).click();
    },
  },
  // A browser fetches each page when it opens.
  {
    sees: (page) => page.getByText('This could not be loaded.'),
    does: (page) => named('Try again')(page).click(),
  },
  { sees: button('waver_insurance_decline_button') },
  { sees: button('end_ride_ble_error_approve_bt') },
  // The card of a vehicle and the sheet of the stop have a "Close", too.
  { sees: button('reservation_a2b_popup_notice_approve_v2'), waits: 14 },
  { sees: button('reserve_button'), waits: 7 },
  { sees: button('driving_end_ride') },
  {
    // The doors didn't move.
    sees: (page) => page.getByText(words.ble_bottom_sheet_general_issue).last(),
    does: (page) => page.getByText(words.ble_bottom_sheet_action_try_again, { exact: true }).last().click(),
    waits: 7,
  },
  // Each of them may be a row in the list of actions, which has a "Close", too.
  { sees: button('scan_bike_qr_header_title_v2') },
  { sees: button('driving_unlock_car'), waits: 7 },
  {
    sees: pinField,
    does: enterPin,
    waits: 7,
  },
  { sees: button('driving_unlock_doors'), waits: 7 },
  { sees: named('Close') },
  { sees: button('submit_to_end_trip_mm'), waits: 7 },
  { sees: named('Take the picture') },
  { sees: button('end_trip_slider_text'), waits: 7 },
  { sees: button('a2a_end_ride_main_btn'), waits: 7 },
  { sees: button('a2b_end_ride_main_btn'), waits: 7 },
  { sees: button('driving_bottom_btn_actions_v2'), when: isShut, does: openAgain },
  stopping,
  { sees: button('damage_repoert_report_btn') },
  { sees: button('asset_card_left_button_a2a') },
  { sees: button('asset_card_left_button_a2b') },
  { sees: button('asset_card_left_button_micro') },
  // The banner of a ride that waits or runs.
  { sees: (page) => page.getByText(words.header_pending) },
];

/** She is back on the map, has told what she thinks, and pays for nothing any more. */
export async function isOver(page: Page, town: Town) {
  const { world } = town.operator;
  const isRiding = reservationsOf(world, maya(town)).some((one) => isLive(world, one));
  return !isRiding && reviews(world).length === 1 && isAt(page, 'main');
}
