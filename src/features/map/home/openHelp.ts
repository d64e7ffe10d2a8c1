import { logEvent } from '../../../core/logEvent';
import { uuid } from '../../../core/utils';
import { A2B_FLOW_ID } from '../../../data';
import { Actions } from '../../../navigation/service';
import { startTrace } from '../../../platform/analytics';
import { setItem } from '../../../platform/storage';
import type { AppThunk } from '../../../store';
import { TAP_TO_CREATE } from '../reserving/roadReports';

/** Joins what is reported of one request for help; the help pages read it. */
const HELP_ID = 'help_service_uid';

const startReport = (): AppThunk<Promise<object>> => async (_dispatch, getState) => {
  const uid = uuid();
  await setItem(HELP_ID, uid);
  const { db, location, tavroStateManager } = getState();
  const customerToken = db.user?.personal?.customerToken ?? 'no token';
  const [trip] = tavroStateManager.tavroState;
  const fleetType = trip && (trip.projectId === A2B_FLOW_ID ? 'a2b' : 'a2a');
  logEvent(TAP_TO_CREATE, customerToken, 'tap on the chat icon', null, uid, location, fleetType);
  const trace = startTrace('tap_on_the_chat_icon_from_map', {
    event_name: TAP_TO_CREATE,
    x_customer: customerToken,
    event_description: 'tap on chat icon from map',
    uid,
  });
  return { trace };
};

/** Opens the help page, whether or not the request could be reported. */
export const openHelp = (): AppThunk<Promise<void>> => async (dispatch) => {
  const report = await dispatch(startReport()).catch((error: unknown) => {
    console.warn('analyticTracing error', error);
    return {};
  });
  Actions.HelpSectionPage({ fromMain: true, ...report });
};
