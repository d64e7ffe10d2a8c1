import { BrazePackageActionTypes, PackagesActionTypes } from '../actionTypes';
import { type Action, payload, slice } from '../slice';

/** An amount of credit that costs less than it is worth; both amounts come with their currency sign. */
export interface CreditPackage {
  id: number;
  packAmountWithSymbol: string;
  creditValueWithSymbol: string;
  applicationText?: string;
  description?: string;
}

export interface PackagePurchase {
  loading: boolean;
  purchaseSuccess?: boolean;
  purchaseError?: string | null;
  /** No answer came: nobody knows yet whether it was charged. */
  isLost?: boolean;
}

const noPurchase: PackagePurchase = { loading: false, purchaseSuccess: false, purchaseError: null };

const shared = {
  data: [] as CreditPackage[],
  /** The id of the package to buy. */
  packageSelected: null as CreditPackage['id'] | null,
  error: false as unknown,
  isLoading: false,
  message: '',
  purchasePackage: noPurchase,
};

const types = { ...PackagesActionTypes, ...BrazePackageActionTypes };
const type = (name: keyof typeof types) => types[name];

const bought = {
  purchasePackage: (action: Action) => ({ loading: false, purchaseError: null, purchaseSuccess: action.payload }),
};
const notBought = {
  purchasePackage: ({ payload: purchaseError, isLost = false }: Action) => ({
    loading: false,
    purchaseSuccess: false,
    purchaseError,
    isLost,
  }),
};

/** The changes that the regular packages and the special package share, each with action types of its own. */
const sharedChanges = (kind: '' | 'BRAZE_') => ({
  [type(`GET_${kind}PACKAGES_REQUEST`)]: { isLoading: true },
  [type(`GET_${kind}PACKAGES_SUCCESS`)]: { isLoading: false, data: payload },
  [type(`GET_${kind}PACKAGES_FAILED`)]: { isLoading: false, error: payload },
  [type(`${kind}PACKAGES_RESET`)]: <State>(_state: State, _action: Action, initial: State) => initial,
  [type(`${kind}SELECTED_PACKAGE`)]: { packageSelected: payload },
  [type(`${kind}SELECTED_PACKAGE_RESET`)]: { packageSelected: null },
  [type(`PURCHASE_${kind}PACKAGE_REQUEST`)]: { purchasePackage: { loading: true } },
  [type(`PURCHASE_${kind}PACKAGE_SUCCESS`)]: bought,
  [type(`PURCHASE_${kind}PACKAGE_FAILED`)]: notBought,
  [type(`PURCHASE_${kind}PACKAGE_RESET`)]: { purchasePackage: () => ({ ...noPurchase }) },
});

export const packagesReducer = slice(
  { ...shared, isPackagesSelected: false, showPackagesPopup: false },
  {
    ...sharedChanges(''),
    [PackagesActionTypes.SELECTED_PACKAGE]: { packageSelected: payload, isPackagesSelected: true },
    [PackagesActionTypes.SELECTED_PACKAGE_RESET]: { packageSelected: null, isPackagesSelected: false },
    [PackagesActionTypes.SHOW_PACKAGES_POPUP]: { showPackagesPopup: payload },
    [PackagesActionTypes.PURCHASE_PACKAGE_SUCCESS]: { ...bought, showPackagesPopup: false },
    [PackagesActionTypes.PURCHASE_PACKAGE_FAILED]: {
      ...notBought,
      // Whoever was signed out has to sign in first: the popup would cover the login.
      showPackagesPopup: ({ isSignedOut }: Action) => !isSignedOut,
    },
  },
);

export const brazePackageReducer = slice(
  { ...shared, package_id: null as number | null },
  { ...sharedChanges('BRAZE_'), [BrazePackageActionTypes.DEEP_LINK_PACKAGE_ID]: { package_id: payload } },
);
