import { uuid } from '../../../core/utils';
import { UserDbController } from '../../../data';
import { SECONDARY_DRIVER_REG } from '../../../navigation/routes';
import { navigate, reset } from '../../../navigation/service';
import { setItem } from '../../../platform/storage';
import type { AppThunk } from '../../../store';
import { saveRegistrationSourcePage } from '../../registration/onboardingFields';
import { TutorialEvent } from '../tutorialEvent';

const NAME = 'Intro tutorial';

async function report(slide: number, clickedOn: string) {
  const token = await UserDbController.getDeviceToken().catch(() => null);
  await TutorialEvent('Intro_tutorial', token, slide, clickedOn, null, uuid());
}

/** Opens the map. From then on every start does. */
function leave(slide: number, clickedOn: string) {
  setItem('isFirstInstall', 'false').catch(console.warn);
  report(slide, clickedOn);
  reset();
}

export const onSkipPressed = (slide: number) => leave(slide, 'onSkipPress');

export const onSignUpPressed =
  (slide: number): AppThunk =>
  (dispatch, getState) => {
    leave(slide, 'onSignUpPress');
    dispatch(saveRegistrationSourcePage(NAME, false));
    // Guests who have come by an invitation should register as drivers on another customer's account.
    const isInvited = getState().mainReducer.deepLinkScreen === SECONDARY_DRIVER_REG;
    const screen = isInvited ? SECONDARY_DRIVER_REG : 'redirectToRegistration';
    // At a first start the map isn't there yet, so the page has to be named by its path.
    navigate('main', { screen, initial: false });
  };
