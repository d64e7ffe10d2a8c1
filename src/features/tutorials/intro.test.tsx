import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { texts } from '../../../sandbox/texts';
import { draw } from '../../components/testing';
import { navigationRef } from '../../navigation/service';
import { given } from '../../platform/kit';
import { scripted } from '../../platform/scripted';
import { GeneralActionTypes, getState } from '../../store';
import IntroTutorial from './screens/IntroTutorial';

let opened: unknown[];

beforeEach(() => {
  opened = [];
  given.length = 0;
  scripted.stored.set('isFirstInstall', 'true');
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ key: 'root', routes: [] } as never);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    const { payload } = action as { payload: { params?: { screen?: string }; routes?: { name: string }[] } };
    opened.push(payload.routes?.map(({ name }) => name) ?? payload.params?.screen);
  });
});
afterEach(() => jest.restoreAllMocks());

it.each<['en' | 'he', number, 'intro_tutorial_guest' | 'intro_tutorial_last_slide_button', object]>([
  ['en', 0, 'intro_tutorial_guest', { clickedOn: 'onSkipPress', pages: [['main']] }],
  ['he', 3, 'intro_tutorial_guest', { clickedOn: 'onSkipPress', pages: [['main']] }],
  [
    'he',
    3,
    'intro_tutorial_last_slide_button',
    { clickedOn: 'onSignUpPress', pages: [['main'], 'redirectToRegistration'], source: 'Intro tutorial' },
  ],
])('greets once, in "%s", and is left from slide %i by %s', async (language, stage, button, expected) => {
  const translations: Record<string, string> = texts[language];
  draw(<IntroTutorial />, { language, translations });
  fireEvent.press(screen.getByLabelText(new RegExp(`${stage + 1}$`)));
  if (stage === 3) await screen.findByText(translations.intro_tutorial_last_slide_button);
  fireEvent.press(screen.getByText(translations[button]));
  await waitFor(() => expect(given).toHaveLength(1));
  const { clickedOn, ...event } = given[0].values as Record<string, unknown>;
  expect(event).toMatchObject({ stage, x_Customer: 'logout' });
  expect({ clickedOn, pages: opened, source: getState().onBoardingReducer.registrationSourcePage }).toMatchObject(
    expected,
  );
  expect(scripted.stored.get('isFirstInstall')).toBe('false');
});

it('leads an invited driver to the invitation that brought the app', async () => {
  const { store } = draw(<IntroTutorial />, { translations: texts.en });
  store.dispatch({ type: GeneralActionTypes.SET_DEEP_LINK_SCREEN, deepLinkScreen: 'secondaryDriverReg', params: {} });
  fireEvent.press(screen.getByLabelText(/4$/));
  fireEvent.press(await screen.findByText(texts.en.intro_tutorial_last_slide_button));
  expect(opened).toEqual([['main'], 'secondaryDriverReg']);
});
