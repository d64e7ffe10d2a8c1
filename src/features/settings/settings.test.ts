import { texts } from '../../../sandbox/texts';
import { typeById } from '../../data';
import { scriptedApp, until } from '../../data/scripted/app';
import { scripted } from '../../platform/scripted';
import { dispatch, getState } from '../../store';
import { changeSmartCard, setSmartCard } from '../smartCard/actions';
import { toggleChange } from './advertising';
import { saveLanguage, settingsLanguageSelected } from './language';

const app = scriptedApp();

const choose = (language: string) => {
  dispatch(settingsLanguageSelected(language));
  return dispatch(saveLanguage(language));
};
const language = () => getState().mainReducer.selectedLanguage;
const shownTitle = () => getState().admin.translations?.settings_language;

it('keeps the last of quickly chosen languages, with its texts and one new beginning', async () => {
  await app.enter(app.maya);
  app.operator.fail({ call: 'getAll', kind: 'delay', milliseconds: 150 });
  const first = choose('es');
  await choose('en');
  await choose('he');
  await first;
  expect([language(), shownTitle(), scripted.restarts]).toEqual(['he', texts.he.settings_language, 1]);
  await until(() => app.maya.data.settings.languageId === 2);
  expect((await typeById('CarCategory', 1))?.id).toBe(1);
});

it('leaves advertising as it was when the server doesn’t agree', async () => {
  await app.enter(app.maya);
  for (const kind of ['refuse', 'cutBefore'] as const) {
    app.operator.fail({ call: '/GetUser/Update', kind });
    const changing = dispatch(toggleChange(false));
    expect(getState().settings.mailNotificationAdvertisement).toBe(false);
    await changing;
    const { settings, db } = getState();
    expect([settings.mailNotificationAdvertisement, db.user?.notification?.mailNotificationAdvertisement]).toEqual([
      true,
      true,
    ]);
  }
});

it.each([
  ['CAR-0001', undefined, 'smart_card_error_4444', 0],
  ['CAR00000', undefined, 'smart_card_error_4442', 1],
  ['own', 'other', 'smart_card_error_4443', 1],
  ['own', 'own', undefined, 1],
] as const)('the smart card "%s" for the ride in %s car', async (code, ride, error, calls) => {
  const [car, another] = app.cars();
  const own = app.ride({ customer: app.maya, stage: 'driving', vehicle: car });
  const other = app.ride({ customer: app.maya, stage: 'held', vehicle: another });
  await app.enter(app.maya);
  app.configure();
  const serial = code === 'own' ? `CAR${String(car.id).padStart(5, '0')}` : code;
  dispatch(changeSmartCard(serial));
  await dispatch(setSmartCard(serial, ride === 'other' ? other.id : own.id));
  const { errorMessage, isLoading, smartCard } = getState().SmartCardReducer;
  expect([errorMessage || undefined, isLoading, smartCard, app.count('AssignSmartCard')]).toEqual([
    error && texts.en[error],
    false,
    error ? serial : '',
    calls,
  ]);
  expect(app.told).toEqual(error ? [] : [expect.anything()]);
});
