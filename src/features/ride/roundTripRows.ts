import { IntentChooser } from '../../components';
import { Actions } from '../../navigation/service';
import { dispatch, getState, type FlowState } from '../../store';
import { callForHelp } from '../help/dialCallCenter';
import type { SheetRow } from './ActionSheet';
import { here } from './rideRows';

function leadToCar({ locationDetails }: FlowState) {
  const { latitude, longitude } = locationDetails?.location ?? {};
  if (latitude && longitude) IntentChooser.Navigation(latitude, longitude, 'Your car');
  else IntentChooser.NavigationWithoutLocation();
}

function leadHome({ reservationDetails }: FlowState) {
  const { parkingLAT, parkingLNG, fullAddressStart = '' } = reservationDetails?.location ?? {};
  if (parkingLAT && parkingLNG) IntentChooser.Navigation(parkingLAT, parkingLNG, fullAddressStart);
}

/** All other rows for a round trip. */
export const roundTripRows = (trip: FlowState, lock: () => void): SheetRow[] => [
  { text: 'driving_lock_car', after: 0, isFinal: true, act: lock },
  {
    text: 'driving_unlock_car',
    after: 0,
    act: () => Actions.unlockVehiclePinCode({ reservationId: trip.reservationId }),
  },
  { text: 'driving_navigate_to_a2a_car', act: () => leadToCar(trip) },
  { text: 'driving_navigate_to_home_parking', act: () => leadHome(trip) },
  { text: 'driving_report_damage', after: 0, act: () => Actions.addDamage({ reservationId: trip.reservationId }) },
  ...(here('smartCardFlowFlag') && getState().db.user
    ? [
        {
          text: 'attach_smart_card',
          fallback: 'Attach smart card',
          after: 0,
          act: () => Actions.scExplain({ reservationId: trip.reservationId }),
        },
      ]
    : []),
  { text: 'driving_get_help', act: () => dispatch(callForHelp(trip)) },
];
