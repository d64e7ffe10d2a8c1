import dayjs from 'dayjs';

import { DatesUtils } from '../../core/dates';
import * as hosted from '../../platform/analytics';
import * as attribution from '../../platform/attribution';
import { GeneralActionTypes, type Action, type RootState } from '../../store';
import { eventTable, type EventRecord } from './eventTable';

interface Personal {
  address?: unknown;
  gender?: unknown;
}

const genders: Record<string, string> = { 0: 'female', 1: 'male' };

/** Actions of the second generation are reported like those of the first. */
const keyOf = (type: string) => type.replace('_v2', '').replace('v2', '').replace('v2_', '') || type;

function registrationOf({ customer, registrationStage = false, registrationSourceTypeId = false }: any) {
  const customerToken = customer?.customerToken;
  return { ...(customerToken && { customerToken }), registrationStage, registrationSourceTypeId };
}

export const AnalyticsManager = {
  filterEvents(action: Action, { getState }: { getState: () => RootState }) {
    const { type } = action;
    if (typeof type !== 'string') return;
    const state = getState();
    const record = eventTable.get(keyOf(type))?.(action, state);
    if (record) AnalyticsManager.logEvent(record.key, record, state);
    else if (type === GeneralActionTypes.USER_LOGIN_SUCCESS)
      AnalyticsManager.setUserContext(action.analytics.user.personal);
  },

  logEvent(name: string, record: EventRecord, { location, db }: RootState) {
    const { payload } = record;
    // The reports know the latitude as `let`.
    const common = { let: location.userLat, lng: location.userLng };
    attribution.logEvent(name, {
      eventName: {
        ...(payload ? registrationOf(payload) : { ...record, ...common }),
        timestamp: dayjs.utc().format(DatesUtils.dateFormat.dateWithHourAndYear),
        ...(db.user && { user: db.user.personal }),
      },
    });
  },

  setUserContext({ address, gender }: Personal) {
    hosted
      .setUserProperties({
        address: String(address ?? ''),
        genderId: String(gender ?? ''),
        gender: genders[String(gender)] ?? 'unknown',
      })
      .catch((error) => console.warn('User properties were not set', error));
  },
};
