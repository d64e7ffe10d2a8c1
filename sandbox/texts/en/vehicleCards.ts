export const vehicleCards = {
  vehicle_card_location_location: 'Location',
  vehicle_card_fee_box_details_pricing: 'Prices',
  vehicle_card_full_pricing_btn: 'All prices',
  check_availability: 'Check availability',
  reserve_button: 'Reserve',
  plan_my_trip_set_location: 'Pick-up',
  plan_my_trip_pickup_time: 'From',
  plan_my_trip_duration_txt: 'For how long',
  plan_my_trip_days: 'Days',
  plan_my_trip_hours: 'Hours',
  limited_rate_plan_locked_upgrade: 'Upgrade',
};
