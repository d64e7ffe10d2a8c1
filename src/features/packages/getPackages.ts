import { isCity, isIsland, isMain } from '../../core/editions';
import { messageOf } from '../../core/utils';
import { callServer, UserRepository } from '../../data';
import { BrazePackageActionTypes as Special, PackagesActionTypes as Packages, type AppThunk } from '../../store';

const failure = (error: unknown) => ({ error, errorMessage: messageOf(error) });

/** Loads the packages that all customers are offered. Resolves with whether they have come. */
export const getPackages = (): AppThunk<Promise<unknown>> =>
  callServer(UserRepository.getPackages, {
    began: { type: Packages.GET_PACKAGES_REQUEST },
    succeeded: (payload) => ({ type: Packages.GET_PACKAGES_SUCCESS, payload }),
    failed: (error) => ({ type: Packages.GET_PACKAGES_FAILED, payload: failure(error) }),
    refusals: 'untold',
  });

/** The id of the package that the menu offers, by edition. One edition has none. */
export const secretPackage = isCity ? 1 : isMain ? 2 : isIsland ? 6 : undefined;

/** Loads a package for this customer alone: the one from the menu, or the one that the last link named. */
export const getBrazePackage = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const { admin, brazePackageReducer } = getState();
  const id = (admin.settings?.secretPackageFlag && secretPackage) || brazePackageReducer.package_id;
  if (!id) return undefined;
  return dispatch(
    callServer(() => UserRepository.getBrazePackage(id), {
      began: { type: Special.GET_BRAZE_PACKAGES_REQUEST },
      succeeded: (payload) => ({ type: Special.GET_BRAZE_PACKAGES_SUCCESS, payload }),
      failed: (error) => ({ type: Special.GET_BRAZE_PACKAGES_FAILED, payload: failure(error) }),
      refusals: 'untold',
    }),
  );
};
