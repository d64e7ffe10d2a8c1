export const vehicleCards = {
  vehicle_card_location_location: 'מיקום',
  vehicle_card_fee_box_details_pricing: 'מחירים',
  vehicle_card_full_pricing_btn: 'לכל המחירים',
  check_availability: 'בדיקת זמינות',
  reserve_button: 'להזמנה',
};
