import { isURL } from '../../core/utils';
import { openUrl } from '../../platform/openers';
import type { AppThunk } from '../../store';
import { addressOf } from '../help/webPages';
import { saveRegistrationSourcePage } from '../registration/onboardingFields';

/** Opens the registration for a guest without an account. Where the app has none, it leads to the operator's people. */
export const signUpPress = (): AppThunk => (dispatch, getState) => {
  const contact = addressOf('contactUs', getState());
  if (getState().admin.settings?.registrationFlags?.long) dispatch(saveRegistrationSourcePage('login', true));
  else if (isURL(contact)) openUrl(contact).catch(console.warn);
};
