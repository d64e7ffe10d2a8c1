import { words } from './words';

export const ride = {
  active_ride: { en: 'Your ride', he: 'הנסיעה שלך', es: 'Tu viaje' },
  active_ride_good_to_go: { en: 'You’re good to go.', he: 'אפשר לצאת לדרך.', es: 'Ya puedes salir.' },
  active_ride_safe_trip: { en: 'Have a safe trip!', he: 'נסיעה בטוחה!', es: '¡Buen viaje!' },
  refresh_parking_button: {
    en: 'Find parking around here',
    he: 'חיפוש חניה באזור הזה',
    es: 'Buscar aparcamiento aquí',
  },
  driving_bottom_btn_stop: { en: 'Stop', he: 'עצירה', es: 'Parar' },
  driving_bottom_btn_actions_v2: { en: 'More', he: 'עוד', es: 'Más' },
  driving_stop_over_offer: {
    en: 'Taking a break, or are you there?',
    he: 'עוצרים להפסקה, או שכבר הגעת?',
    es: '¿Una pausa, o ya has llegado?',
  },
  driving_stop_over: {
    en: 'Take a break and keep it',
    he: 'הפסקה, והוא נשאר שלי',
    es: 'Pausar sin devolverlo',
  },
  driving_end_ride: words.endRide,
  driving_lock_car: { en: 'Lock the car', he: 'נעילת הרכב', es: 'Cerrar el coche' },
  driving_unlock_car: { en: 'Unlock the car', he: 'פתיחת הרכב', es: 'Abrir el coche' },
  driving_navigate_parking_v2: { en: 'Find a parking space', he: 'חיפוש חניה', es: 'Buscar aparcamiento' },
  driving_report_damage: words.reportDamage,
  attach_smart_card: { en: 'Connect a smart card', he: 'חיבור כרטיס חכם', es: 'Vincular una tarjeta' },
  driving_get_help: { en: 'Call us for help', he: 'להתקשר לקבלת עזרה', es: 'Llamar para pedir ayuda' },
  driving_navigate_to_parking_popup_title: { en: 'Find a parking space', he: 'חיפוש חניה', es: 'Buscar aparcamiento' },
  driving_navigate_to_parking_popup_description: {
    en: 'We can look near you, or around an address.',
    he: 'אפשר לחפש קרוב אליך, או סביב כתובת.',
    es: 'Podemos buscar cerca de ti o de una dirección.',
  },
  driving_navigate_to_parking_popup_take_me_to_nearest_parking_bt: {
    en: 'Near me',
    he: 'קרוב אליי',
    es: 'Cerca de mí',
  },
  driving_navigate_to_parking_popup_select_address_bt: {
    en: 'Around an address',
    he: 'סביב כתובת',
    es: 'Cerca de una dirección',
  },
  navigate_to_parking_v2_title: { en: 'Free parking', he: 'חניות פנויות', es: 'Aparcamientos libres' },
  not_parking_found_title: { en: 'No free parking', he: 'אין חניה פנויה', es: 'No hay aparcamiento libre' },
  not_parking_found: {
    en: 'We found no free parking here. You can end your ride anywhere in the coloured area.',
    he: 'לא מצאנו כאן חניה פנויה. אפשר לסיים את הנסיעה בכל מקום באזור הצבוע.',
    es: 'No hay aparcamiento libre aquí. Puedes terminar en cualquier lugar de la zona de color.',
  },
  not_parking_found_3km: {
    en: 'There is no free parking within 3 km. You can end your ride anywhere in the coloured area.',
    he: 'אין חניה פנויה ברדיוס של 3 ק״מ. אפשר לסיים את הנסיעה בכל מקום באזור הצבוע.',
    es: 'No hay aparcamiento libre en 3 km. Puedes terminar en cualquier lugar de la zona de color.',
  },
  driving_stop_over_dismiss: { en: 'OK', he: 'אישור', es: 'Vale' },
};
