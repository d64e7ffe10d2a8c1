export const codes = {
  scan_bike_qr_header_title_v2: 'Escanea el código del vehículo',
  scan_bike_qr_turn_on_flash_v2: 'Luz',
  scan_bike_qr_insert_code_v2: 'Escribir el código',
  scan_bike_qr_insert_code_v2_explenation: 'Escribe el número que está debajo del código.',
  insert_code_find_vehicle: 'Buscar el vehículo',
  not_available_popup_title: 'Alguien fue más rápido',
  not_available_popup_description: 'Este vehículo está ocupado. Elige otro.',
  not_available_popup_approve: 'Entendido',
  title_qr_code_popup: 'No conocemos este código',
  description_qr_code_popup: 'Escanea el código de uno de nuestros vehículos o escribe el número que está debajo.',
  approve_qr_code_popup: 'Probar otra vez',
};
