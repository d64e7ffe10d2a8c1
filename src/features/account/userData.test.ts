import { scriptedApp } from '../../data/scripted/app';
import { scripted } from '../../platform/scripted';
import { secureStorage } from '../../platform/secureStorage';
import { dispatch, getState } from '../../store';
import { logout } from './userData';

const app = scriptedApp();

it('signs out and starts anew, unless the phone can’t forget the customer', async () => {
  await app.enter(app.maya);
  jest.spyOn(secureStorage, 'removeItem').mockRejectedValueOnce(new Error('locked'));
  await dispatch(logout());
  expect([getState().db.user?.personal?.firstName, scripted.restarts]).toEqual(['Maya', 0]);

  await dispatch(logout());
  expect([getState().db.user, scripted.secrets.has('User1'), scripted.restarts]).toEqual([null, false, 1]);
});
