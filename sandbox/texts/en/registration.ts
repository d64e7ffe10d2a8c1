export const registration = {
  onfido_redirect_onboarding_title: 'Join us',
  onfido_pre_onboarding_title: 'Three steps and you’re driving',
  onfido_pre_onboarding_subtite: 'Keep these at hand:',
  onfido_pre_onboarding_description1: 'Your driving licence',
  onfido_pre_onboarding_description2: 'Your face, for a quick selfie',
  onfido_pre_onboarding_description3: 'A payment card',
  onfido_pre_onboarding_main_button: 'Let’s go',
  onfido_scan_error_popup_title: 'No access to the camera',
  onfido_scan_error_popup_description: 'We need it to take a picture of your licence and your face.',
  onfido_scan_error_popup_main_button: 'Open settings',
  onfido_scan_error_popup_decline_button: 'Not now',
};
