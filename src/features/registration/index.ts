export { saveCustomerEmail, saveRegistrationSourcePage, setWrongCode } from './onboardingFields';
export { getRegistrationState, setRegStateCounter } from './reviewPoll';
export { saveSelectedMarkerObject, setShowUpdateDriverLicensePopup } from './upgradeFields';
