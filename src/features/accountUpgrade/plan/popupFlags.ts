import { UpgradePricePlanActionTypes as Upgrade } from '../../../store';

export const setSuccessPricePlanUpgradePopup = (show: boolean) => ({
  type: Upgrade.SHOW_SUCCESS_PRICE_PLAN_UPGRADE_POPUP,
  show,
});

export const setFailPricePlanUpgradePopup = (show: boolean) => ({
  type: Upgrade.SHOW_FAIL_PRICE_PLAN_UPGRADE_POPUP,
  show,
});

export const setContactUsPopup = (show: boolean) => ({ type: Upgrade.SHOW_CONTACT_US_POPUP, show });
