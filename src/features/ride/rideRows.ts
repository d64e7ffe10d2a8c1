import { VehicleType } from '../../core/operatorNumbers';
import { oneWayKinds } from '../../data';
import { Actions } from '../../navigation/service';
import { dispatch, getState, type FlowState, type SettingName } from '../../store';
import { toggleCancellationPopup } from '../arrival/hold/holdActions';
import { navigateToEndRideScreen } from '../endRide/endRoute';
import { callForHelp } from '../help/dialCallCenter';
import { END_OF_RIDE } from '../reports/rideReports';
import type { SheetRow } from './ActionSheet';
import { toggleNavigateToParking } from './popupFlags';
import { stopOver } from './stopOver';

const RED = '#e62334';

/** The value of a setting for the customer's region. */
export const here = (setting: SettingName) => {
  const { admin, mainReducer } = getState();
  return admin.settings?.[setting]?.[mainReducer.selectedRegion ?? ''];
};

/** Adds reports to the rows for rides by car. Other rides aren't reported. */
const reported = ({ vType }: FlowState, rows: SheetRow[]) =>
  vType === VehicleType.car ? rows : rows.map((row) => ({ ...row, report: undefined }));

/** The rows for a stop: a break, or the end of the ride. */
export const stopRows = (trip: FlowState) =>
  reported(trip, [
    {
      text: 'driving_stop_over',
      report: { description: 'stop -> stop over (from active ride)', clientPath: '/5/StopOver' },
      after: 100,
      act: () => dispatch(stopOver(trip.reservationId, trip.projectId)),
    },
    {
      text: 'driving_end_ride',
      color: RED,
      report: {
        event: END_OF_RIDE,
        description: 'stop -> end ride (from active ride)',
        trace: 'tap_on_stop_end_ride_a2b',
      },
      after: 0,
      act: () => navigateToEndRideScreen(trip),
    },
  ]);

/** The row that opens the vehicle, by the customer's PIN or by the code on the vehicle. */
export const openingRow = (trip: FlowState): SheetRow =>
  oneWayKinds[trip.vType]?.hasPin
    ? {
        text: trip.vType === VehicleType.car ? 'driving_unlock_car' : 'driving_unlock_doors',
        report: { description: 'more -> unlock (from active ride)', trace: 'tap_on_more_unlock_a2b' },
        act: () => Actions.unlockVehiclePinCode({ reservationId: trip.reservationId }),
      }
    : { text: 'scan_bike_qr_header_title_v2', act: () => Actions.unlockVehicle() };

/** All other rows for a one-way ride. Until the vehicle is open, the reservation can still be cancelled. */
export function actionRows(trip: FlowState, lock: () => void, isOpened: boolean) {
  const isCar = trip.vType === VehicleType.car;
  const rows: (SheetRow | false)[] = [
    isCar &&
      isOpened && {
        text: 'driving_lock_car',
        report: { description: 'more -> lock (from active ride)', clientPath: '/LockDoor' },
        isFinal: true,
        act: lock,
      },
    isOpened && openingRow(trip),
    { text: 'driving_navigate_parking_v2', act: () => dispatch(toggleNavigateToParking(true)) },
    {
      text: 'driving_report_damage',
      report: {
        description: 'more -> report damage (from active ride)',
        trace: 'tap_on_more_report_damage_a2b',
        isOnlyMeasured: true,
      },
      act: () => Actions.addDamage({ reservationId: trip.reservationId }),
    },
    isCar &&
      !!here('smartCardFlowFlag') && {
        text: 'attach_smart_card',
        fallback: 'Attach smart card',
        after: 0,
        act: () => Actions.scExplain({ reservationId: trip.reservationId }),
      },
    { text: 'driving_get_help', act: () => dispatch(callForHelp(trip)) },
    !isOpened && { text: 'cancel_button_text', color: RED, act: () => dispatch(toggleCancellationPopup(true)) },
  ];
  return reported(
    trip,
    rows.filter((row) => row !== false),
  );
}
