export const registration = {
  onfido_redirect_onboarding_title: { en: 'Join us', he: 'הצטרפות', es: 'Únete' },
  onfido_pre_onboarding_title: {
    en: 'Three things and you’re driving',
    he: 'שלושה דברים ויוצאים לדרך',
    es: 'Tres cosas y a conducir',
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

  // The phone number
  onfido_phone_verification_subtitle: {
    en: 'We’ll text a code to your phone. It’s also how you sign in later.',
    he: 'נשלח קוד לטלפון שלך. כך גם נכנסים לאפליקציה.',
    es: 'Te enviaremos un código. También servirá para entrar.',
  },
  onfido_phone_verification_toggle1: {
    en: 'I’m at least 18 years old',
    he: 'מלאו לי 18 שנים',
    es: 'Tengo al menos 18 años',
  },
  onfido_phone_verification_toggle2: { en: 'I agree to the', he: 'מקובלים עליי', es: 'Acepto las' },
  onfido_phone_verification_toggle3: { en: 'I have read the', he: 'קראתי את', es: 'He leído la' },
  phone_verification_terms_conditions: {
    en: 'terms of use',
    he: 'תנאי השימוש',
    es: 'condiciones de uso',
  },
  phone_verification_privacy_policy: { en: 'privacy policy', he: 'מדיניות הפרטיות', es: 'política de privacidad' },
  onfido_verify_phone_subtitle: {
    en: 'We sent a 4-digit code to',
    he: 'שלחנו קוד בן 4 ספרות אל',
    es: 'Hemos enviado un código de 4 cifras a',
  },

  // An invited driver
  you_got_an_invitation: { en: 'You’re invited to drive', he: 'הוזמנת לנהוג', es: 'Te han invitado a conducir' },
  you_got_an_invitation_sub: { en: 'Share a car with', he: 'נוהגים יחד עם', es: 'Comparte coche con' },
  did_you_got_an_invitation: { en: 'Got an invitation?', he: 'קיבלת הזמנה?', es: '¿Te han invitado?' },
  did_you_got_an_invitation_sub: {
    en: 'Sign up here to drive on a friend’s account.',
    he: 'נרשמים כאן ונוהגים בחשבון של חברים.',
    es: 'Regístrate aquí para conducir con la cuenta de un amigo.',
  },
  ready_to_go: { en: 'Ready to go? You’ll need', he: 'לפני שיוצאים לדרך כדאי להכין', es: '¿Todo listo? Necesitas' },
  secondary_driverdrivers_licence: { en: 'Your driving licence', he: 'רישיון נהיגה', es: 'Tu carné de conducir' },
  enough_light_to_take_a_selfie: {
    en: 'Enough light for a selfie',
    he: 'מספיק אור לסלפי',
    es: 'Luz suficiente para un selfi',
  },
};
