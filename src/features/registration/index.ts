export { saveCustomerEmail, saveRegistrationSourcePage, setWrongCode } from './onboardingFields';
export { setRegStateCounter } from './reviewPoll';
export { saveSelectedMarkerObject, setShowUpdateDriverLicensePopup } from './upgradeFields';
