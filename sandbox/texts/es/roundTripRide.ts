export const roundTripRide = {
  header_active_ride_start: 'Desde',
  header_active_ride_ends: 'Hasta',
  asset_card_title_a2a_cars: 'Tu coche te espera',
  asset_card_subtitle_a2a_cars: 'Pulsa el botón cuando estés a su lado',
  asset_card_title_a2a_cars_mid_term: 'Tu alquiler te espera',
  asset_card_subtitle_a2a_cars_mid_term: 'Pulsa el botón cuando estés a su lado',
  asset_card_left_button_a2a: 'Ya estoy',
  asset_card_right_button_a2a: '¿Cómo llego?',
  ended_ride: 'Tu tiempo ha terminado',
  driving_a2a_ends_on: 'Reservado hasta',
  driving_navigate_to_a2a_car: '¿Dónde está mi coche?',
  driving_navigate_to_home_parking: 'Volver a su aparcamiento',
};
