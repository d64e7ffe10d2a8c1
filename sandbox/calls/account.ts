import { refuse, text, type Calls } from '../call';
import { pageAddress, pages, type PageName } from '../pages';
import { REFUSED } from '../refusals';
import { isUnderWay, reservationsOf } from '../world/reservations';

const WRONG_PASSWORD = 4002;

const documents: [key: string, page: PageName][] = [
  ['TermsOfCondition', 'terms'],
  ['PrivacyPolicy', 'privacy'],
];

export const calls: Calls = {
  /** Both passwords come as digests. */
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

  /** From now on the customer's tokens are worth nothing. */
  'DELETE /GetUser/Delete': ({ world, customer }) => {
    if (reservationsOf(world, customer).some(isUnderWay)) refuse(REFUSED.alreadyDriving);
    world.customers.splice(world.customers.indexOf(customer), 1);
    return true;
  },
};
