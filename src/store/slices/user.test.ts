import { DbActionTypes as Db } from '../actionTypes';
import { db } from './user';

const users = [
  { customerToken: 'a', meta: { isP2P: false } },
  { customerToken: 'b', meta: { isP2P: true } },
];
const customer = (customerToken: string) => ({ personal: { customerToken }, drivingSettings: { youngDriver: true } });

it('tells by the login entry of the active customer whether the car is shared', () => {
  const first = db(undefined, { type: Db.USER_UPDATE, users, user: customer('b') });
  const switched = db(first, { type: Db.UPDATE_CURRENT_USER_DATA, user: customer('a') });
  const unknown = db(first, { type: Db.USER_UPDATE, users, user: customer('c') });
  expect([first, switched, unknown].map(({ isP2P }) => isP2P)).toEqual([true, false, false]);
});

it('changes one section of the user and leaves earlier holders their record', () => {
  const user = customer('a');
  const before = db(undefined, { type: Db.USER_UPDATE, users, user });
  const reason = { reasonType: 'business', reasonDescription: 'visit' };
  const after = db(before, { type: Db.UPDATE_SECONDARY_DRIVER_REASON_DATA, ...reason });
  expect(after.user).toEqual({ ...user, drivingSettings: { youngDriver: true, ...reason } });
  expect(before.user).toEqual(customer('a'));

  const verified = db(after, { type: Db.FINISH_VERIFY_PHONE_FLOW, status: 'finished' });
  expect(verified.user?.userPhoneIsVerifiedObj).toEqual({ status: 'finished' });
});

it('has no section to change for a guest', () => {
  const guest = db(undefined, { type: 'start' });
  expect(db(guest, { type: Db.TOGGLE_VERIFY_PHONE_POPUP, visible: true })).toBe(guest);
});
