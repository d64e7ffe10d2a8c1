export const vehicleCards = {
  vehicle_card_location_location: 'Ubicación',
  vehicle_card_fee_box_details_pricing: 'Precios',
  vehicle_card_full_pricing_btn: 'Todos los precios',
  check_availability: 'Ver disponibilidad',
  reserve_button: 'Reservar',
  plan_my_trip_set_location: 'Recogida',
  plan_my_trip_pickup_time: 'Desde',
  plan_my_trip_duration_txt: 'Durante',
  plan_my_trip_days: 'Días',
  plan_my_trip_hours: 'Horas',
  limited_rate_plan_locked_upgrade: 'Mejorar',
};
