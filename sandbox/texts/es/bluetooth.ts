export const bluetooth = {
  pre_ble_permission_title: 'Tu móvil va a preguntarte algo',
  pre_ble_permission_description:
    'Permite el Bluetooth, y tu móvil abrirá y cerrará el coche, incluso en un garaje sin señal.',
  pre_ble_permission_button: 'Continuar',
  ble_offline_title_premsion: 'Permite tu ubicación',
  ble_offline_content_premsion:
    'En esta versión de Android, el Bluetooth solo encuentra el coche si la app puede usar tu ubicación.',
  deny_ble: 'Ahora no',
  allow_ble: 'Abrir ajustes',
  ble_connection_issue: 'Conexión con el coche',
  sorry_we_ran: 'Tu móvil recuerda una conexión antigua',
  requires_action: 'Haz que olvide el coche, y volverán a encontrarse.',
  unpair_ble: 'Se hace así:',
  ble_unpair_1: '1. Abre los ajustes de tu móvil',
  ble_unpair_2: '2. Toca Bluetooth y busca',
  ble_unpair_3: '3. Toca la marca de al lado',
  ble_unpair_4: '4. Elige «Omitir dispositivo» y vuelve aquí',
  login_error_popup_action_button: 'Intentar otra vez',
  need_help: '¿Necesitas ayuda?',
};
