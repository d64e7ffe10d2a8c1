export const roundTripRide = {
  header_active_ride_start: 'From',
  header_active_ride_ends: 'Until',
  asset_card_title_a2a_cars: 'Your car is waiting',
  asset_card_subtitle_a2a_cars: 'Press the button when you stand beside it',
  asset_card_title_a2a_cars_mid_term: 'Your rental is waiting',
  asset_card_subtitle_a2a_cars_mid_term: 'Press the button when you stand beside it',
  asset_card_left_button_a2a: 'I’m here',
  asset_card_right_button_a2a: 'Show me the way',
  ended_ride: 'Your time is over',
  driving_a2a_ends_on: 'Booked until',
  driving_navigate_to_a2a_car: 'Find my car',
  driving_navigate_to_home_parking: 'Back to its parking',
};
