import type { Page } from 'playwright-core';

import type { Town } from '../../e2e/phone';
import { reviews } from '../../sandbox/calls/afterRide';
import { conditions } from '../../sandbox/world/conditions';
import { openVehicles } from '../../sandbox/world/doors';
import { lockScene } from '../../sandbox/world/locks';
import { freeVehicles, isLive, MINUTE, move, reservationsOf, reserve } from '../../sandbox/world/reservations';
import { nearest } from '../../sandbox/world/town';
import { hasUnit } from '../../sandbox/world/units';
import { ROUND_TRIP } from '../../sandbox/world/vehicles';
import { showToCamera } from '../film';
import { button, isAt, maya, named, words, type Road, type Step } from './road';

const EBIKE = 5;
const LENGTH = 120 * MINUTE;

const rating: Step[] = [
  {
    sees: (page) => page.getByRole('radio', { name: words.rate_ride_good, exact: true }),
    async does(page) {
      await page.getByRole('radio', { name: words.rate_ride_good, exact: true }).click();
      await button('rate_ride_experience_done')(page).click();
    },
  },
];

/** She is back on the map, has told what she thinks, and pays for nothing any more. */
async function isOver(page: Page, town: Town) {
  const { world } = town.operator;
  const isRiding = reservationsOf(world, maya(town)).some((one) => isLive(world, one));
  return !isRiding && reviews(world).length === 1 && isAt(page, 'main');
}

const roundTrip: Road = {
  phone(town) {
    const { world } = town.operator;
    const customer = maya(town);
    const vehicle = freeVehicles(world).find((one) => hasUnit(one) && one.project === ROUND_TRIP)!;
    reserve(world, { customer, vehicle, end: world.now() + LENGTH });
    move(world, vehicle);
    conditions(world).scratchCard = 'none';
    return { customer };
  },
  steps: [
    ...rating,
    { sees: button('waver_insurance_decline_button') },
    { sees: named('Close') },
    { sees: button('a2a_end_ride_main_btn'), waits: 7 },
    { sees: button('driving_bottom_btn_stop') },
    {
      sees: (page) => page.getByLabel(words.unlock_vehicle_scree_title).last(),
      does: (page, town) => page.getByLabel(words.unlock_vehicle_scree_title).last().fill(maya(town).pin),
      waits: 7,
    },
    { sees: button('damage_repoert_report_btn') },
    { sees: button('asset_card_left_button_a2a') },
    { sees: (page) => page.getByText(words.header_pending) },
  ],
  isDone: isOver,
};

const ebike = (hasKit: boolean): Road => ({
  phone(town) {
    const { world } = town.operator;
    const bikes = freeVehicles(world).filter(({ vType }) => vType === EBIKE);
    const { id, ...place } = nearest(bikes, world.position)!;
    move(world, place);
    conditions(world).scratchCard = 'none';
    lockScene(world).hasKit = hasKit;
    const link = `tavro://RESERVATION?v=${id}`;
    showToCamera(link);
    return { customer: maya(town), link };
  },
  steps: [
    ...rating,
    { sees: button('end_ride_ble_error_approve_bt') },
    { sees: button('submit_to_end_trip_mm'), waits: 7 },
    { sees: named('Take the picture') },
    { sees: button('end_trip_slider_text'), waits: 7 },
    { sees: button('driving_end_ride') },
    { sees: button('scan_bike_qr_header_title_v2') },
    { sees: button('driving_bottom_btn_stop') },
    { sees: button('asset_card_left_button_micro') },
    { sees: button('reservation_a2b_popup_notice_approve_v2'), waits: 14 },
    { sees: button('reserve_button'), waits: 7 },
  ],
  isDone: async (page, town) => (await isOver(page, town)) && !openVehicles(town.operator.world).size,
});

/** From a vehicle that waits, or from the code on it, to the rating. */
export const rides = { roundTrip, ebike: ebike(true), ebikeWithoutKit: ebike(false) };
