export const registration = {
  onfido_redirect_onboarding_title: { en: 'Join us', he: 'הצטרפות', es: 'Únete' },
  onfido_pre_onboarding_title: {
    en: 'Three steps and you’re driving',
    he: 'שלושה צעדים ויוצאים לדרך',
    es: 'Tres pasos y a conducir',
  },
  onfido_pre_onboarding_subtite: { en: 'Keep these at hand:', he: 'כדאי להכין מראש:', es: 'Ten a mano:' },
  onfido_pre_onboarding_description1: { en: 'Your driving licence', he: 'רישיון נהיגה', es: 'Tu carné de conducir' },
  onfido_pre_onboarding_description2: {
    en: 'Your face, for a quick selfie',
    he: 'פנים מחייכות לסלפי קצר',
    es: 'Tu cara, para un selfi rápido',
  },
  onfido_pre_onboarding_description3: { en: 'A payment card', he: 'כרטיס אשראי', es: 'Una tarjeta de pago' },
  onfido_pre_onboarding_main_button: { en: 'Let’s go', he: 'יוצאים לדרך', es: 'Empezar' },
  onfido_scan_error_popup_title: { en: 'No access to the camera', he: 'אין גישה למצלמה', es: 'Sin acceso a la cámara' },
  onfido_scan_error_popup_description: {
    en: 'We need it to take a picture of your licence and your face.',
    he: 'אנחנו צריכים אותה כדי לצלם את הרישיון ואותך.',
    es: 'La necesitamos para fotografiar tu carné y tu cara.',
  },
  onfido_scan_error_popup_main_button: { en: 'Open settings', he: 'להגדרות', es: 'Abrir ajustes' },
  onfido_scan_error_popup_decline_button: { en: 'Not now', he: 'לא עכשיו', es: 'Ahora no' },
};
