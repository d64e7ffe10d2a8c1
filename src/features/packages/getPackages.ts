import { isCity, isIsland, isMain } from '../../core/editions';
import { list, record, text } from '../../core/kinds';
import { messageOf } from '../../core/utils';
import { callServer, UserRepository } from '../../data';
import {
  BrazePackageActionTypes as Special,
  PackagesActionTypes as Packages,
  type AppThunk,
  type CreditPackage,
} from '../../store';

const packages = list(record({ packAmountWithSymbol: text, creditValueWithSymbol: text }));

/** An answer without a list counts as a failure. Packages without a price are left out. */
async function listOf(call: Promise<unknown>): Promise<CreditPackage[]> {
  const offers = packages(await call) as CreditPackage[] | undefined;
  if (!offers) throw new Error('The answer is no list of packages');
  return offers.filter(({ id, packAmountWithSymbol }) => id != null && packAmountWithSymbol);
}

const failure = (error: unknown) => ({ error, errorMessage: messageOf(error) });

/** Loads what everybody is offered. Resolves with whether it has come. */
export const getPackages = (): AppThunk<Promise<unknown>> =>
  callServer(() => listOf(UserRepository.getPackages()), {
    began: { type: Packages.GET_PACKAGES_REQUEST },
    succeeded: (payload) => ({ type: Packages.GET_PACKAGES_SUCCESS, payload }),
    failed: (error) => ({ type: Packages.GET_PACKAGES_FAILED, payload: failure(error) }),
    refusals: 'untold',
  });

/** The one that the menu offers, by edition; one edition has none. */
export const secretPackage = isCity ? 1 : isMain ? 2 : isIsland ? 6 : undefined;

/** Loads the package that this customer alone is offered: the menu's, or else that of the last link. */
export const getBrazePackage = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const { admin, brazePackageReducer } = getState();
  const id = (admin.settings?.secretPackageFlag && secretPackage) || brazePackageReducer.package_id;
  if (!id) return undefined;
  return dispatch(
    callServer(() => listOf(UserRepository.getBrazePackage(id)), {
      began: { type: Special.GET_BRAZE_PACKAGES_REQUEST },
      succeeded: (payload) => ({ type: Special.GET_BRAZE_PACKAGES_SUCCESS, payload }),
      failed: (error) => ({ type: Special.GET_BRAZE_PACKAGES_FAILED, payload: failure(error) }),
      refusals: 'untold',
    }),
  );
};
