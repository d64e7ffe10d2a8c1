import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { documents } from '../../../../sandbox/calls/licence';
import { texts } from '../../../../sandbox/texts';
import { registrations } from '../../../../sandbox/world/registrations';
import { draw, onRoute } from '../../../components/testing';
import { errorToast, LOST, scriptedApp } from '../../../data/scripted/app';
import { scripted } from '../../../platform/scripted';
import { wait } from '../../../platform/wait';
import { dispatch, getState } from '../../../store';
import { INVITED, LONG } from '../flows';
import { create } from '../road';
import Licence from '../screens/Licence';
import Selfie from '../screens/Selfie';
import UpdateDriverLicense from '../screens/UpdateDriverLicense';
import type { LicenceParams } from './steps';

const { en } = texts;
const app = scriptedApp();
const { told } = app;
const until = (holds: () => unknown) => waitFor(() => expect(holds()).toBeTruthy());
const last = () => told[told.length - 1];

const PICTURE = '/9j/2Q==';
const birth = { year: 1991, month: 3, day: 1 };
const scan = {
  dateOfBirth: birth,
  dateOfExpiry: { ...birth, year: 2091 },
  documentNumber: '8123456',
  personalIdNumber: '200000065',
  address: 'Mill Road 3',
  driverLicenseDetailedInfo: { vehicleClass: 'B' },
  faceImage: PICTURE,
  fullDocumentFrontImage: PICTURE,
  fullDocumentBackImage: PICTURE,
};
const UPDATE = { isUpdate: true };

beforeEach(() => {
  // Pictures and answers come without the test's doing.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  app.configure();
  scripted.licence = [scan];
});

const open = (Page: ComponentType<{ params?: LicenceParams }>, params: LicenceParams) =>
  draw(
    onRoute('licence', () => <Page params={params} />),
    app,
  );
const isOn = (name: string) => !screen.getByRole('button', { name }).props.accessibilityState?.disabled;
async function press(name: string) {
  await until(() => screen.queryByRole('button', { name }) && isOn(name));
  fireEvent.press(screen.getByRole('button', { name }));
}
/** Presses after a pause, since the button drops a press right after another. */
async function pressAgain(name: string) {
  await wait(400);
  await press(name);
}
const kept = () => [...documents(app.operator.world).values()].map(({ kind }) => kind);

/** Opens the page for the face, with the licence that Maya has scanned. */
async function showFace() {
  const { unmount } = open(Licence, UPDATE);
  await press(en.license_details_update_button);
  await until(() => last() === 'howToSelfieUDL');
  unmount();
  const page = open(Selfie, UPDATE);
  await press('Take the picture');
  return page;
}

it.each([
  ['lost', ['cutBefore'], [], [0, 1, 37]],
  ['lost again', ['cutBefore', 'cutBefore'], [LOST], [0, 1, 37]],
  ['refused', ['refuse', 'refuse'], [], [1, 37]],
] as const)('brings the licence in whole when a picture is %s', async (_, kinds, toasts, pictures) => {
  await app.enter(app.maya);
  open(Licence, UPDATE);
  await until(() => isOn(en.license_details_update_button));
  kinds.forEach((kind) => app.operator.fail({ call: 'Document', kind }));
  await press(en.license_details_update_button);
  await until(() => told.length);
  if (toasts.length) await pressAgain(en.license_details_update_button);
  await until(() => last() === 'howToSelfieUDL');
  expect([kept(), told]).toEqual([pictures, [...toasts, 'howToSelfieUDL']]);
});

it('says that a licence is refused only when it was, and tells why', async () => {
  await app.enter(app.maya);
  const { unmount } = await showFace();
  told.length = 0;
  app.operator.fail({ call: 'UpdateDriverLicense', kind: 'cutAfter' });
  await press(en.take_a_selfie_udl_use_photo);
  await until(() => told.length);
  app.operator.fail({ call: 'UpdateDriverLicense', kind: 'refuse', status: 500, code: '' });
  await pressAgain(en.take_a_selfie_udl_use_photo);
  await until(() => told.length > 1);
  app.operator.fail({ call: 'UpdateDriverLicense', kind: 'refuse', code: 4409 });
  await pressAgain(en.take_a_selfie_udl_use_photo);
  await until(() => told.length > 2);
  expect(told).toEqual([LOST, errorToast('error_customMessage_0'), ['finishUDLFail', { typeOfError: 4409 }]]);
  expect([kept(), scripted.removedPhotos]).toEqual([[0, 1, 37, 37], []]);
  unmount();
  expect(scripted.removedPhotos).toEqual([scripted.photo!.uri]);
});

it('takes another picture in place of the first, which goes', async () => {
  await app.enter(app.maya);
  await showFace();
  scripted.photo = { uri: 'file:///Camera/2.jpg', base64: PICTURE };
  await press(en.take_a_selfie_udl_try_agian);
  expect(scripted.removedPhotos).toEqual(['file:///Camera/1.jpg']);
  await press('Take the picture');
  await press(en.take_a_selfie_udl_use_photo);
  await until(() => last() === 'finishUDLSuccess');
  expect(told.slice(-2)).toEqual(['only main', 'finishUDLSuccess']);
});

it('lets the customer type what the scanner doesn’t know, and correct what can’t be', async () => {
  await app.enter(app.maya);
  scripted.licence = null;
  const { unmount } = open(Licence, UPDATE);
  await until(() => screen.queryByText(/couldn’t scan/));
  expect(screen.getByLabelText(en.license_details_update_id)).toHaveProp('editable', true);
  unmount();

  scripted.licence = [{ ...scan, dateOfExpiry: { ...birth, year: 2020 } }];
  open(Licence, UPDATE);
  await until(() => screen.queryByText('This licence has run out.'));
  expect(isOn(en.license_details_update_button)).toBe(false);
  expect(screen.getByLabelText(en.license_details_update_id)).toHaveProp('editable', false);
  fireEvent.press(screen.getByRole('button', { name: /^Valid until/ }));
  await press('Confirm');
  await until(() => isOn(en.license_details_update_button));
});

it('goes on without a camera until a face is wanted, and asks for it there', async () => {
  scripted.permissions = { 'android.permission.CAMERA': 'denied' };
  const { unmount } = open(UpdateDriverLicense, {});
  await press(en.dlu_screen_button);
  await until(() => last() === 'licenseDetailsUpdate');
  unmount();
  open(Selfie, UPDATE);
  await press(en.open_settings);
  expect([scripted.opened, screen.queryByRole('button', { name: 'Take the picture' })]).toEqual([['settings'], null]);
});

it.each([
  [LONG, undefined, 'longReg.howToSelfieLong', 'longReg.selectPinCodeLong'],
  [INVITED, '12', 'secondaryDriverReg.secondaryRegHowToSelfieLong', 'secondaryDriverReg.secondaryRegSelectPinCodeLong'],
] as const)('serves the older registrations too: %i', async (source, sent, advice, pin) => {
  const { world } = app.operator;
  world.sms.unshift({ phone: '+972541234567', code: '1111', identity: 'v1', text: '', time: world.now() });
  await dispatch(create(source, { username: '+972541234567', SMSVerificationCode: '1111' }));
  const { form, state } = [...registrations(world).values()].at(-1)!;
  const params = { registrationSourceTypeId: source };

  const { unmount } = open(Licence, params);
  fireEvent.press(await screen.findByRole('checkbox'));
  await press(en.young_driver_button_popup);
  await press(en.phone_verification_continue_button);
  await until(() => last() === advice);
  expect(state.registrationStage).toBe(5);
  expect(form).toMatchObject({ isYoungDriver: 'true', IdScanned: 'true', IDBackImgLink: expect.any(String) });
  expect(getState().onBoardingReducer.form.faceId).toBe(form.IDBackImgLink);
  unmount();

  open(Selfie, params);
  await press('Take the picture');
  await press(en.take_a_selfie_use_photo);
  await until(() => last() === pin);
  expect([state.registrationStage, form.registrationSourceTypeId]).toEqual([6, sent]);
  expect([...documents(world).keys()].at(-1)).toBe(form.IDFrontImgLink);
  expect(app.count('VerifyDocuments')).toBe(1);
});
