export const vehicleCards = {
  vehicle_card_location_location: 'מיקום',
  vehicle_card_fee_box_details_pricing: 'מחירים',
  vehicle_card_full_pricing_btn: 'לכל המחירים',
  check_availability: 'בדיקת זמינות',
  reserve_button: 'להזמנה',
  plan_my_trip_set_location: 'איסוף',
  plan_my_trip_pickup_time: 'מתי יוצאים',
  plan_my_trip_duration_txt: 'לכמה זמן',
  plan_my_trip_days: 'ימים',
  plan_my_trip_hours: 'שעות',
  limited_rate_plan_locked_upgrade: 'לשדרוג',
};
