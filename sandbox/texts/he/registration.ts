export const registration = {
  onfido_redirect_onboarding_title: 'הצטרפות',
  onfido_pre_onboarding_title: 'שלושה צעדים ויוצאים לדרך',
  onfido_pre_onboarding_subtite: 'כדאי להכין מראש:',
  onfido_pre_onboarding_description1: 'רישיון נהיגה',
  onfido_pre_onboarding_description2: 'פנים מחייכות לסלפי קצר',
  onfido_pre_onboarding_description3: 'כרטיס אשראי',
  onfido_pre_onboarding_main_button: 'יוצאים לדרך',
  onfido_scan_error_popup_title: 'אין גישה למצלמה',
  onfido_scan_error_popup_description: 'אנחנו צריכים אותה כדי לצלם את הרישיון ואותך.',
  onfido_scan_error_popup_main_button: 'להגדרות',
  onfido_scan_error_popup_decline_button: 'לא עכשיו',
};
