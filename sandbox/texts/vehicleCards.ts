export const vehicleCards = {
  vehicle_card_location_location: { en: 'Location', he: 'מיקום', es: 'Ubicación' },
  vehicle_card_fee_box_details_pricing: { en: 'Prices', he: 'מחירים', es: 'Precios' },
  vehicle_card_full_pricing_btn: { en: 'All prices', he: 'לכל המחירים', es: 'Todos los precios' },
  check_availability: { en: 'Check availability', he: 'בדיקת זמינות', es: 'Ver disponibilidad' },
  reserve_button: { en: 'Reserve', he: 'להזמנה', es: 'Reservar' },
};
