export const vehicleCards = {
  vehicle_card_location_location: 'Location',
  vehicle_card_fee_box_details_pricing: 'Prices',
  vehicle_card_full_pricing_btn: 'All prices',
  check_availability: 'Check availability',
  reserve_button: 'Reserve',
};
