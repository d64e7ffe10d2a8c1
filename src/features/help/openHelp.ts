import type { FleetType } from '../../core/logEvent';
import { uuid } from '../../core/utils';
import { A2AcalcState, A2BcalcState, tripOfPage } from '../../data';
import { Actions } from '../../navigation/service';
import { setItem } from '../../platform/storage';
import type { AppThunk } from '../../store';
import { fleetOf, measure, report } from '../reports/report';
import { IN_RIDE } from '../reports/rideReports';
import { HELP_ID, TAP_TO_CREATE } from '../reports/roadReports';

interface Asked {
  event: string;
  /** Where the customer asked for help: `trace` names it in the trace, `place` in the event's description. */
  trace: string;
  place: string;
  fleetType?: FleetType;
  fromMain: boolean;
}

const fromMap: Asked = { event: TAP_TO_CREATE, trace: 'map', place: 'map', fromMain: true };

export const fromRide = (isRoundTrip: boolean): Asked => ({
  event: IN_RIDE,
  trace: 'active_ride',
  place: 'active ride',
  fleetType: isRoundTrip ? 'a2a' : 'a2b',
  fromMain: false,
});

const startReport =
  ({ event, trace: name, place, fleetType }: Asked): AppThunk<Promise<object>> =>
  async (_dispatch, getState) => {
    const uid = uuid();
    await setItem(HELP_ID, uid);
    const [trip] = getState().tavroStateManager.tavroState;
    const fleet = fleetType ?? (trip && fleetOf(trip.projectId));
    report({ event, description: 'tap on the chat icon', uid, fleet, guest: 'no token' });
    const description = `tap on chat icon from ${place}`;
    return { trace: measure(`tap_on_the_chat_icon_from_${name}`, { event, description, uid }) };
  };

/** Opens the help page, whether or not the request could be reported. */
export const openHelp =
  (asked = fromMap): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const reported = await dispatch(startReport(asked)).catch((error: unknown) => {
      console.warn('analyticTracing error', error);
      return {};
    });
    const { tavroState } = getState().tavroStateManager;
    const kind = asked.fleetType && { a2a: A2AcalcState, a2b: A2BcalcState }[asked.fleetType];
    const reservationId = kind && (tripOfPage() ?? kind.filterState(tavroState)?.reservationId);
    Actions.HelpSectionPage({ fromMain: asked.fromMain, reservationId, ...reported });
  };
