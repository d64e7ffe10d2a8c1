export { hideAddCreditCardPopupCreateReservation } from './addCardPrompt';
export { shouldShowAddCreditCardPopUp } from './missingCard';
