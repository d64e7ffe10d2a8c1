import { scriptedApp } from '../../../data/scripted/app';
import { scripted } from '../../../platform/scripted';
import { dispatch, GeneralActionTypes, getState } from '../../../store';
import { onShare, referralCode } from './referral';

const app = scriptedApp();
const texts = { before: { 101: { en: 'Join me:' } }, after: { 101: { en: 'Worth 20.' } } };

it('invites with the code, also where the operator has no words for it', async () => {
  await app.enter(app.maya);
  app.configure();
  dispatch({ type: GeneralActionTypes.SELECT_YOUR_REGION, payload: { selectedRegion: 101 } });
  await dispatch(referralCode());
  app.operator.fail({ call: 'GetReferralCode', kind: 'cutBefore' });
  await dispatch(referralCode());
  const { code } = getState().referral;
  await dispatch(onShare(texts, ''));
  await dispatch(onShare({ before: texts.before }, ''));
  expect(scripted.opened).toEqual([`share Join me: ${code}\n Worth 20.`, `share ${code}`]);
  expect(code).toMatch(/^MAYA\d+$/);
});
