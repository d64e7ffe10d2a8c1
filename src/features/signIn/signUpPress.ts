import { isURL } from '../../core/utils';
import { Actions } from '../../navigation/service';
import { platformName } from '../../platform/device';
import { openUrl } from '../../platform/openers';
import type { AppThunk } from '../../store';
import { saveRegistrationSourcePage } from '../registration/onboardingFields';

/** Where an operator without any page of its own sends newcomers. */
const SEARCH_PAGE = 'https://duckduckgo.com';

/** Leads somebody without an account to where one is made. */
export const signUpPress = (): AppThunk => (dispatch, getState) => {
  const { registrationFlags, dynamicScreenByRegion = SEARCH_PAGE } = getState().admin.settings ?? {};
  if (registrationFlags?.long) {
    dispatch(saveRegistrationSourcePage('login', true));
  } else if (platformName === 'ios') {
    Actions.navigateTo('signup');
  } else if (typeof dynamicScreenByRegion === 'string' && isURL(dynamicScreenByRegion)) {
    openUrl(dynamicScreenByRegion).catch(console.warn);
  }
};
