export const offline = {
  offline_page_title: 'Aquí no hay conexión',
  offline_page_subtitle: 'Tu coche aún te escucha',
  offline_page_explanation: 'Ciérralo y ábrelo por Bluetooth. Seguimos como siempre cuando vuelvas a tener conexión.',
  offline_page_directions: 'Tu viaje',
  oflline_lock_doors: 'Cerrar',
  oflline_unlock_doors: 'Abrir',
  offline_end_reservation_button: 'Terminar el viaje',
  offline_contant_text: 'Llámanos',
  offline_end_reservation_toast_title: 'Sin conexión no se puede',
  offline_end_reservation_toast_description: 'Ve a donde tu móvil tenga señal y termina allí el viaje.',
};
