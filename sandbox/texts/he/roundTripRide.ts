export const roundTripRide = {
  header_active_ride_start: 'מ־',
  header_active_ride_ends: 'עד',
  asset_card_title_a2a_cars: 'הרכב מחכה לכם',
  asset_card_subtitle_a2a_cars: 'לחצו על הכפתור כשאתם לידו',
  asset_card_title_a2a_cars_mid_term: 'הרכב השכור מחכה לכם',
  asset_card_subtitle_a2a_cars_mid_term: 'לחצו על הכפתור כשאתם לידו',
  asset_card_left_button_a2a: 'הגעתי',
  asset_card_right_button_a2a: 'איך מגיעים?',
  ended_ride: 'הזמן שלכם נגמר',
  driving_a2a_ends_on: 'מוזמן עד',
  driving_navigate_to_a2a_car: 'איפה הרכב שלי?',
  driving_navigate_to_home_parking: 'בחזרה לחניה שלו',
};
