import { refuse, text, type Calls } from '../call';
import { pageAddress, pages, type PageName } from '../pages';
import { REFUSED } from '../refusals';
import { keepPhoto } from '../world/photos';
import { isUnderWay, reservationsOf } from '../world/reservations';
import { merge } from './user';

const WRONG_PASSWORD = 4002;

const documents: [key: string, page: PageName][] = [
  ['TermsOfCondition', 'terms'],
  ['PrivacyPolicy', 'privacy'],
];

/** The code on a smart card is "CAR" and the vehicle's number in five digits. This card belongs to another customer. */
const FOREIGN_CARD = 'CAR00000';

export const calls: Calls = {
  'PUT /GetUser/AssignSmartCard': ({ world, customer, body }) => {
    const code = text(body.serialNumber).toUpperCase();
    const ride = reservationsOf(world, customer).find((one) => String(one.id) === text(body.reservationId));
    if (code === FOREIGN_CARD) refuse(4442);
    if (!/^CAR\d{5}$/.test(code)) refuse(4444);
    if (!ride || Number(code.slice(3)) !== ride.vehicle.id) refuse(4443);
    return true;
  },

  'PUT /GetUser/CreateAvatar': ({ world, customer, headers, body }) => {
    const name = keepPhoto(world, 'GetUser/CreateAvatar', 0, text(body.fileData)) ?? refuse(REFUSED.noPhoto);
    merge(customer.data, { drivingSettings: { avatarURL: `http://${headers.host}/sandbox/photos/${name}` } });
    return true;
  },

  /** Both passwords are sent as digests. */
  'POST /GetUser/ResetPassword/': ({ customer, body }) => {
    if (text(body.oldPassword) !== customer.password) refuse(WRONG_PASSWORD);
    customer.password = text(body.newPassword);
    return true;
  },

  /** The answer is a text that holds the list. */
  'GET /Global/GetLegalDocuments': ({ headers, language }) =>
    JSON.stringify(
      JSON.stringify(
        documents.map(([key, page]) => ({
          key,
          name: pages[page][language][0],
          value: pageAddress(`http://${headers.host}`, page, language),
        })),
      ),
    ),

  /** The customer's tokens are invalid from then on. */
  'DELETE /GetUser/Delete': ({ world, customer }) => {
    if (reservationsOf(world, customer).some(isUnderWay)) refuse(REFUSED.alreadyDriving);
    world.customers.splice(world.customers.indexOf(customer), 1);
    return true;
  },
};
