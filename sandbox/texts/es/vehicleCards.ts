export const vehicleCards = {
  vehicle_card_location_location: 'Ubicación',
  vehicle_card_fee_box_details_pricing: 'Precios',
  vehicle_card_full_pricing_btn: 'Todos los precios',
  check_availability: 'Ver disponibilidad',
  reserve_button: 'Reservar',
};
