import type { Popup, Words } from '../../../components/popups/popupTable';
import { ink } from '../../../core/ink';
import { noInternet } from '../../../core/noInternet';
import { heldVehicle, pictures } from '../../../icons/popupPictures';
import type { BottomSheetRef } from '../../../navigation/appContext';
import { OfflineActionTypes, PackagesActionTypes } from '../../../store';
import { leaveDeletedAccount } from '../../account/deletion/disclaimer';
import { onLoginCancel, onLoginTapped } from '../../map/vehicleMap/afterLogin';
import { hideAddCreditCardPopup, hideAddCreditCardPopupCreateReservation } from '../../payments/addCardPrompt';
import { showOnfidoCameraPopup } from '../../registration/onboardingFields';
import { setShowUpdateDriverLicensePopup } from '../../registration/upgradeFields';
import {
  driverExceedReservationsLimitPopup,
  driverExceedReservationsLimitPopupPayingCustomer,
  hideRestrictionPopupErrorVisble,
  preAuthorizationFailPopup,
  preAuthorizationFailPopupExtend,
  showIsInRangePopup,
  showPlanDoesNotMatchPopup,
} from '../../reserving/popupFlags';
import { setLowFuelPopupVisible } from '../../ride/popupFlags';
import { phonePopups } from '../../signIn/phonePopups';
import { gpsPopupCancelPressed } from '../../start/gpsPopup';
import { toggleExitPopup } from '../../start/wholeApp/toggleExitPopup';
import { vehicleTaken } from '../../unlock/scanPopups';
import {
  addCard,
  allowLocation,
  buyAgain,
  callUs,
  cancelFarVehicle,
  endWithLowFuel,
  goOffline,
  goToSettings,
  isPaying,
  leaveApp,
  seePlans,
  updateLicense,
} from './answers';
import { approveReservation, declineReservation, reportConfirmation, wantedKind } from './confirmation';
import { licenseTypePopupErrorVisble } from './licensePopup';

/** A text about the card. Customers who pay are asked for another one, secondary drivers are told whom to ask. */
const aboutCard =
  (key: string): Words =>
  (state, text) =>
    text(`${isPaying(state) ? 'pc' : 'npc'}_pre_author_popup_${key}`);

/** Texts that the configuration doesn't have. */
const own =
  (en: string, he: string, es: string): Words =>
  ({ mainReducer }) =>
    ({ he, es })[mainReducer.selectedLanguage ?? ''] ?? en;

/** Every popup of the layer: when it is open, its texts, and what its buttons do. */
export const popups: Record<string, Popup<BottomSheetRef>> = {
  AccountDeletedPopup: {
    isOpen: ({ deleteAccountReducer }) => deleteAccountReducer.showDisclaimerPopup,
    title: 'delete_account_disclaimer_popup_title',
    description: 'delete_account_disclaimer_popup_description',
    approveText: 'delete_account_disclaimer_popup_button',
    onApprove: leaveDeletedAccount,
  },
  OfflinePopup: {
    isOpen: ({ offline }) => offline.popupIsOpen,
    title: 'offline_popup_title',
    description: 'offline_popup_description',
    approveText: 'offline_popup_main_button',
    declineText: 'offline_popup_secondary_button',
    ignoresBackground: true,
    onApprove: goOffline,
    onDecline: () => ({ type: OfflineActionTypes.CLOSE_OFFLINE_POPUP }),
  },
  LocationPopup: {
    isOpen: ({ mainReducer }) => mainReducer.gpsError && !mainReducer.locationIsDisable,
    title: 'location_popup_title',
    description: 'location_popup_description',
    approveText: 'location_popup_approve',
    declineText: 'location_popup_decline',
    onApprove: allowLocation,
    onDecline: gpsPopupCancelPressed,
  },
  ExitPopup: {
    isOpen: ({ mainReducer }) => mainReducer.showExitPopup,
    title: 'exit_popup_title',
    description: 'exit_popup_description',
    approveText: 'exit_popup_approve',
    declineText: 'exit_popup_decline',
    onApprove: leaveApp,
    onDecline: toggleExitPopup,
  },
  LoginPopup: {
    isOpen: ({ v2showResultMapReducer }) => v2showResultMapReducer.isLoginPopupVisible,
    title: 'login_popup_title',
    description: 'login_popup_description',
    approveText: 'login_popup_approve',
    declineText: 'login_popup_decline',
    onApprove: onLoginTapped,
    onDecline: onLoginCancel,
  },
  PreAuthorizationPopup: {
    isOpen: ({ v2showResultMapReducer }) => v2showResultMapReducer.preAuthorizationPopup,
    title: aboutCard('title'),
    description: aboutCard('description'),
    approveText: aboutCard('approvetext'),
    declineText: aboutCard('declinetext'),
    picture: pictures.preAuthor,
    onApprove: () => addCard(preAuthorizationFailPopup(false)),
    onDecline: () => preAuthorizationFailPopup(false),
  },
  PreAuthorizationExtendPopup: {
    isOpen: ({ v2showResultMapReducer }) => v2showResultMapReducer.preAuthorizationPopupExtend,
    title: aboutCard('extend_title'),
    description: aboutCard('extend_description'),
    approveText: aboutCard('extend_approvetext'),
    declineText: (state, text) => (isPaying(state) ? text('pc_pre_author_popup_extend_declinetext') : ''),
    picture: pictures.preAuthor,
    onApprove: () => addCard(preAuthorizationFailPopupExtend(false)),
    onDecline: () => preAuthorizationFailPopupExtend(false),
  },
  ConfirmReservationPopup: {
    isOpen: ({ v2showResultMapReducer }) => v2showResultMapReducer.showA2BConfirmReservation,
    isBusy: ({ v2showResultMapReducer }) => v2showResultMapReducer.loading,
    title: 'reservation_a2b_popup_notice_title_v2',
    description: 'reservation_a2b_popup_notice_description_v2',
    approveText: 'reservation_a2b_popup_notice_approve_v2',
    declineText: 'location_popup_decline',
    picture: (state) => heldVehicle(wantedKind(state)),
    onOpen: reportConfirmation,
    onApprove: approveReservation,
    onDecline: declineReservation,
  },
  ReservationLimitPopup: {
    isOpen: ({ v2showResultMapReducer }) => v2showResultMapReducer.driverMaxReservationsPopup,
    title: 'a2b_driver_reservation_limit_title_new',
    description: 'a2b_driver_reservation_limit_description_new',
    approveText: 'a2b_driver_reservation_limit_btn_new',
    onApprove: () => driverExceedReservationsLimitPopup(false),
    onDecline: () => driverExceedReservationsLimitPopup(false),
  },
  RideLimitPopup: {
    isOpen: ({ v2showResultMapReducer }) => v2showResultMapReducer.driverMaxReservationsPopupPayingCustomer,
    title: 'ride_limit_pc_popup_title',
    subDescription: 'ride_limit_pc_popup_subdescription',
    description: 'ride_limit_pc_popup_description',
    approveText: 'ride_limit_pc_popup_button',
    picture: pictures.thankYouUpgradeEu,
    onApprove: seePlans,
    onDecline: () => driverExceedReservationsLimitPopupPayingCustomer(false),
  },
  AddCardPopup: {
    isOpen: ({ paymentSettings }) => paymentSettings.showAddCreditCardPopupCreateReservation,
    title: 'change_payment_method_create_reservation_title',
    description: 'change_payment_method_create_reservation_description',
    approveText: 'change_payment_method_create_reservation_approve_bt',
    onApprove: () => hideAddCreditCardPopupCreateReservation('approve'),
    onDecline: () => hideAddCreditCardPopupCreateReservation('decline'),
  },
  PaymentMethodPopup: {
    isOpen: ({ admin, paymentSettings }) => admin.settings?.addCreditCardFlag && paymentSettings.showAddCreditCardPopup,
    title: 'change_payment_method_popup_title',
    description: 'change_payment_method_popup_description',
    approveText: 'change_payment_method_popup_approve_bt',
    declineText: 'change_payment_method_popup_decline_bt',
    isApprovedByBackground: true,
    onApprove: () => hideAddCreditCardPopup('approve'),
    onDecline: () => hideAddCreditCardPopup('decline'),
  },
  TimeRestrictionPopup: {
    isOpen: ({ reservedCar }) => reservedCar.timeRestrictionPopupErrorVisble,
    description: 'error_customMessage_4320',
    approveText: 'time_restriction_popup_approve',
    onApprove: hideRestrictionPopupErrorVisble,
    onDecline: hideRestrictionPopupErrorVisble,
  },
  LicenseTypeErrorPopup: {
    isOpen: ({ reservedCar }) => reservedCar.islicenseTypePopupErrorVisble,
    title: 'error_custommessage_licensetitle',
    isTitleColored: true,
    description: ({ reservedCar }, text) => text(`error_customMessage_${reservedCar.licenseErrorNumber}`),
    approveText: own('CALL', 'חייג אלינו', 'LLAMAR'),
    declineText: own('CANCEL', 'בטל', 'CANCELAR'),
    onApprove: callUs,
    onDecline: () => licenseTypePopupErrorVisble(false),
  },
  PlanDoesNotMatchPopup: {
    isOpen: ({ mainReducer }) => mainReducer.isShowPlanDoesNotMatchPopup,
    title: 'plan_does_not_match_title',
    description: 'plan_does_not_match_description',
    approveText: 'plan_does_not_match_approve_btn',
    onApprove: () => showPlanDoesNotMatchPopup(false),
    onDecline: () => showPlanDoesNotMatchPopup(false),
  },
  IsInRangePopup: {
    isOpen: ({ v2showResultMapReducer }) => v2showResultMapReducer.displayIsInRangePopup,
    title: 'is_in_range_popup_title',
    description: ({ v2showResultMapReducer }, text) =>
      text('is_in_range_popup_description').replace('{X}', String(v2showResultMapReducer.clientCarRange)),
    approveText: 'is_in_range_popup_accept_button',
    declineText: 'is_in_range_popup_decline_button',
    isDeclinedByBack: true,
    onApprove: cancelFarVehicle,
    onDecline: () => showIsInRangePopup(false),
  },
  UpdateDriverLicensePopup: {
    isOpen: ({ UpdateDriverLicenseReducer }) => UpdateDriverLicenseReducer.showUDLpopup,
    title: (_, text) => text('dlu_popup_title', 'Driver License Update'),
    description: (_, text) =>
      text(
        'dlu_popup_description',
        'Your driver license has expired. To enjoy Tavro service you need to uploade Your new driver license.',
      ),
    approveText: (_, text) => text('dlu_popup_button', 'Uploade driver license'),
    declineText: (_, text) => text('dlu_popup_decline_button', 'Later'),
    picture: pictures.TimeToUpdateDL,
    isDeclinedByBack: true,
    onApprove: updateLicense,
    onDecline: () => setShowUpdateDriverLicensePopup(false),
  },
  PackagesPopup: {
    isOpen: ({ packagesReducer }) => packagesReducer.showPackagesPopup,
    isBusy: ({ packagesReducer }) => packagesReducer.purchasePackage.loading,
    title: 'packages_popup_title',
    titleColor: ink.error,
    // After a purchase without an answer nobody knows yet whether it was charged, so the text doesn't say so.
    description: ({ packagesReducer }, text) =>
      packagesReducer.purchasePackage.isLost ? noInternet().message : text('packages_popup_description'),
    approveText: 'packages_popup_main_button',
    picture: pictures.Union,
    ignoresBackground: true,
    onApprove: buyAgain,
    onDecline: () => ({ type: PackagesActionTypes.SHOW_PACKAGES_POPUP, payload: false }),
  },
  LowFuelPopup: {
    isOpen: ({ drivingA2A }) => drivingA2A.lowFuelPopupVisible,
    title: 'low_fuel_end_ride_popup_title',
    description: 'low_fuel_end_ride_popup_description',
    approveText: 'low_fuel_end_ride_popup_main_button',
    declineText: 'low_fuel_end_ride_popup_secondary_button',
    picture: pictures.lowFuelTank,
    ignoresBackground: true,
    onApprove: () => setLowFuelPopupVisible(false),
    onDecline: endWithLowFuel,
  },
  VehicleTakenPopup: vehicleTaken,
  ...phonePopups,
  OnfidoCameraPopup: {
    isOpen: ({ onBoardingReducer }) => onBoardingReducer.displayOnfidoCameraPopup,
    title: 'onfido_scan_error_popup_title',
    description: 'onfido_scan_error_popup_description',
    approveText: 'onfido_scan_error_popup_main_button',
    declineText: 'onfido_scan_error_popup_decline_button',
    onApprove: goToSettings,
    onDecline: showOnfidoCameraPopup,
  },
};
