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

/** Opens the map, and from now on every start does. */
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
    // Whoever was invited installs the app by that link, and is to drive on the other's account.
    const isInvited = getState().mainReducer.deepLinkScreen === SECONDARY_DRIVER_REG;
    const screen = isInvited ? SECONDARY_DRIVER_REG : 'redirectToRegistration';
    // The map isn't drawn yet at a first start, so the page is told by where it lies.
    navigate('main', { screen, initial: false });
  };
