import { refuse, type Calls } from '../call';
import { REFUSED } from '../refusals';
import { isUnderWay, reservationsOf } from '../world/reservations';

export const calls: Calls = {
  /** From now on the customer's tokens are worth nothing. */
  'DELETE /GetUser/Delete': ({ world, customer }) => {
    if (reservationsOf(world, customer).some(isUnderWay)) refuse(REFUSED.alreadyDriving);
    world.customers.splice(world.customers.indexOf(customer), 1);
    return true;
  },
};
