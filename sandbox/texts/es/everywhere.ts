export const everywhere = {
  open_settings: 'Abrir ajustes',
  camera_not_authorized: 'Para esto necesitamos tu cámara. Puedes permitirla en los ajustes.',
  navigation_apps_select_title: 'Abrir en mapas',
  navigation_apps_select_description: '¿Qué aplicación quieres usar?',
  navigation_apps_select_cancel_button: 'Cancelar',
  contact_us_support_phone_number: '*3700',
  contact_us_error_message_description: 'Algo ha fallado. Inténtalo de nuevo en un momento.',
  a2a_green_toster_title: 'Hecho',
  a2a_green_toster_description: 'Reserva creada con éxito',
};
