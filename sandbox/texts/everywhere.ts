export const everywhere = {
  open_settings: { en: 'Open settings', he: 'להגדרות', es: 'Abrir ajustes' },
  camera_not_authorized: {
    en: 'We need your camera for this. You can allow it in the settings.',
    he: 'כדי להמשיך צריך גישה למצלמה. אפשר לאשר אותה בהגדרות.',
    es: 'Para esto necesitamos tu cámara. Puedes permitirla en los ajustes.',
  },
  navigation_apps_select_title: { en: 'Open in Maps', he: 'פתיחה במפות', es: 'Abrir en mapas' },
  navigation_apps_select_description: {
    en: 'What app would you like to use?',
    he: 'באיזו אפליקציה לנווט?',
    es: '¿Qué aplicación quieres usar?',
  },
  navigation_apps_select_cancel_button: { en: 'Cancel', he: 'ביטול', es: 'Cancelar' },
  contact_us_support_phone_number: { en: '*3700', he: '*3700', es: '*3700' },
  contact_us_error_message_description: {
    en: 'Something went wrong. Please try again in a moment.',
    he: 'משהו השתבש. אפשר לנסות שוב בעוד רגע.',
    es: 'Algo ha fallado. Inténtalo de nuevo en un momento.',
  },
  a2a_green_toster_title: { en: 'Success', he: 'מעולה', es: 'Hecho' },
  a2a_green_toster_description: {
    en: 'Reservation created successfully',
    he: 'ההזמנה נקלטה בהצלחה',
    es: 'Reserva creada con éxito',
  },
};
