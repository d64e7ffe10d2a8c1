import { CITY_EDITION, ISLAND_EDITION, MAIN_EDITION, overRideBundleId } from '../core/editions';
import { changeUser } from '../platform/messaging';
import { isStageServer } from './client';

const OPERATORS: Record<string, string> = {
  [ISLAND_EDITION]: 'tavroeurope',
  [MAIN_EDITION]: 'tavrodorvia',
  [CITY_EDITION]: 'tavroquarvel',
};

/**
 * Tells the customer-messaging service who uses the phone. An edition without an operator of its own tells it nothing.
 */
export function nameMessagingUser(customerToken: string | undefined, defaultOperator?: string) {
  const operator = OPERATORS[overRideBundleId] ?? defaultOperator;
  if (customerToken && operator) changeUser(`${operator}_${isStageServer() ? 'stage' : 'prod'}_${customerToken}`);
}
