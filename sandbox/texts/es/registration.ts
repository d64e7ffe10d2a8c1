export const registration = {
  onfido_redirect_onboarding_title: 'Únete',
  onfido_pre_onboarding_title: 'Tres pasos y a conducir',
  onfido_pre_onboarding_subtite: 'Ten a mano:',
  onfido_pre_onboarding_description1: 'Tu carné de conducir',
  onfido_pre_onboarding_description2: 'Tu cara, para un selfi rápido',
  onfido_pre_onboarding_description3: 'Una tarjeta de pago',
  onfido_pre_onboarding_main_button: 'Empezar',
  onfido_scan_error_popup_title: 'Sin acceso a la cámara',
  onfido_scan_error_popup_description: 'La necesitamos para fotografiar tu carné y tu cara.',
  onfido_scan_error_popup_main_button: 'Abrir ajustes',
  onfido_scan_error_popup_decline_button: 'Ahora no',
};
