import { logEvent, type FleetType } from '../../core/logEvent';
import { uuid } from '../../core/utils';
import { A2B_FLOW_ID } from '../../data';
import { Actions } from '../../navigation/service';
import { startTrace } from '../../platform/analytics';
import { setItem } from '../../platform/storage';
import type { AppThunk } from '../../store';
import { TAP_TO_CREATE } from '../reports/roadReports';

/** Joins what is reported of one request for help; the help pages read it. */
const HELP_ID = 'help_service_uid';

interface Asked {
  event: string;
  /** Where from: in the trace's name and in words. */
  trace: string;
  place: string;
  fleetType?: FleetType;
  fromMain: boolean;
}

const fromMap: Asked = { event: TAP_TO_CREATE, trace: 'map', place: 'map', fromMain: true };

export const fromRide = (isRoundTrip: boolean): Asked => ({
  event: 'Tap_Button_In_Ride',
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
    const { db, location, tavroStateManager } = getState();
    const customerToken = db.user?.personal?.customerToken ?? 'no token';
    const [trip] = tavroStateManager.tavroState;
    const fleet = fleetType ?? (trip && (trip.projectId === A2B_FLOW_ID ? 'a2b' : 'a2a'));
    logEvent(event, customerToken, 'tap on the chat icon', null, uid, location, fleet);
    const trace = startTrace(`tap_on_the_chat_icon_from_${name}`, {
      event_name: event,
      x_customer: customerToken,
      event_description: `tap on chat icon from ${place}`,
      uid,
    });
    return { trace };
  };

/** Opens the help page, whether or not the request could be reported. */
export const openHelp =
  (asked = fromMap): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const report = await dispatch(startReport(asked)).catch((error: unknown) => {
      console.warn('analyticTracing error', error);
      return {};
    });
    Actions.HelpSectionPage({ fromMain: asked.fromMain, ...report });
  };
