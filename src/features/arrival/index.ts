export { cancelReservation } from './cancelReservation';
export { licenseTypePopupErrorVisble } from './licensePopup';
