import {
  OnboardingActionTypes as Onboarding,
  UpdateDriverLicenseActionTypes as License,
  UpgradePricePlanActionTypes as Upgrade,
} from '../actionTypes';
import type { LicenceForm, MapVehicle, PricePlan, RegistrationForm } from '../records';
import { busy, copy, done, from, slice } from '../slice';

export const upgradeFlowReducer = slice(
  { form: [] as RegistrationForm, pricePlan: null as PricePlan[] | null, isLoading: false },
  {
    [Onboarding.NEXT_PAGE_PRESSED]: busy,
    [Onboarding.NEXT_PAGE_PRESSED_SUCCESS]: done,
    [Onboarding.NEXT_PAGE_PRESSED_ERROR]: done,
    [Onboarding.GET_PRICE_PLAN_REQUEST]: busy,
    [Onboarding.PRICE_PLAN_REQUEST_SUCCESS]: { ...done, ...copy('pricePlan') },
    [Onboarding.UPDATE_UPGRADE_FLOW_FORM_OBJECT]: copy('form'),
  },
);

/** The selection on the map that led to the upgrade; it is opened again afterwards. */
export interface SelectedMarkerObject {
  selectedMarker: MapVehicle | null;
  projectType: number;
  selectedRegion?: number | null;
}

export const UpgradePricePlanReducer = slice(
  {
    isLoading: false,
    showSuccessPricePlanUpgradePopup: false,
    showFailPricePlanUpgradePopup: false,
    showContactUsPopup: false,
    planName: '',
    pricePlans: [] as PricePlan[],
    /** The service that all these plans have, if they were asked for by one. */
    wantedService: undefined as string | undefined,
    selectedMarkerObject: null as SelectedMarkerObject | null,
  },
  {
    [Upgrade.SHOW_SUCCESS_PRICE_PLAN_UPGRADE_POPUP]: { showSuccessPricePlanUpgradePopup: from('show') },
    [Upgrade.SHOW_FAIL_PRICE_PLAN_UPGRADE_POPUP]: { showFailPricePlanUpgradePopup: from('show') },
    [Upgrade.SHOW_CONTACT_US_POPUP]: { showContactUsPopup: from('show') },
    [Upgrade.SAVE_SELECTED_PRICE_PLAN]: copy('planName'),
    [Upgrade.GET_UPGRADE_PRICE_PLANS]: busy,
    [Upgrade.GET_UPGRADE_PRICE_PLANS_SUCCESS]: { ...done, ...copy('pricePlans', 'wantedService') },
    [Upgrade.GET_UPGRADE_PRICE_PLANS_FAIL]: done,
    [Upgrade.UPDATE_SELECTED_PRICE_PLAN]: busy,
    [Upgrade.UPDATE_SELECTED_PRICE_PLAN_SUCCESS]: done,
    [Upgrade.UPDATE_SELECTED_PRICE_PLAN_FAIL]: done,
    [Upgrade.SAVE_SELECTED_MARKER_OBJECT]: copy('selectedMarkerObject'),
    [Upgrade.NULLIFY_SELECTED_MARKER_OBJECT]: { selectedMarkerObject: null },
  },
);

export const UpdateDriverLicenseReducer = slice(
  { data: {} as LicenceForm, showUDLpopup: false },
  {
    [License.UPDATE_DATA_OBJ]: copy('data'),
    [License.SET_SHOW_UDL_POPUP]: { showUDLpopup: from('show') },
  },
);
