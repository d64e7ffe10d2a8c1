import { words } from './words';

export const roundTripRide = {
  header_active_ride_start: { en: 'From', he: 'התחלה', es: 'Desde' },
  header_active_ride_ends: { en: 'Until', he: 'סיום', es: 'Hasta' },
  asset_card_title_a2a_cars: words.carWaits,
  asset_card_subtitle_a2a_cars: {
    en: 'Press the button when you stand beside it',
    he: 'לוחצים על הכפתור כשעומדים ליד הרכב',
    es: 'Pulsa el botón cuando estés a su lado',
  },
  asset_card_title_a2a_cars_mid_term: {
    en: 'Your rental is waiting',
    he: 'הרכב השכור מחכה לך',
    es: 'Tu alquiler te espera',
  },
  asset_card_subtitle_a2a_cars_mid_term: {
    en: 'Press the button when you stand beside it',
    he: 'לוחצים על הכפתור כשעומדים ליד הרכב',
    es: 'Pulsa el botón cuando estés a su lado',
  },
  asset_card_left_button_a2a: words.hereIAm,
  asset_card_right_button_a2a: words.showTheWay,
  ended_ride: words.timeIsOver,
  driving_a2a_ends_on: { en: 'Booked until', he: 'מוזמן עד', es: 'Reservado hasta' },
  driving_navigate_to_a2a_car: { en: 'Find my car', he: 'איפה הרכב שלי?', es: '¿Dónde está mi coche?' },
  driving_navigate_to_home_parking: {
    en: 'Back to its parking',
    he: 'בחזרה לחניה שלו',
    es: 'Volver a su aparcamiento',
  },
  header_toster_reservation_expired: {
    en: 'Your booked time is over. Please call us if you need longer.',
    he: 'הזמן שהזמנת הסתיים. צריך עוד זמן? אפשר להתקשר אלינו.',
    es: 'Tu tiempo reservado ha terminado. Llámanos si necesitas más.',
  },
  low_fuel_during_ride_banner_description: {
    en: 'Little fuel left. Press here to see how to refuel for free.',
    he: 'נשאר מעט דלק. לוחצים כאן ורואים איך מתדלקים בחינם.',
    es: 'Queda poco combustible. Pulsa aquí para ver cómo repostar gratis.',
  },
  medium_fuel_during_ride_banner_description: {
    en: 'Half a tank left. Press here to see how to refuel for free.',
    he: 'נשאר חצי מכל. לוחצים כאן ורואים איך מתדלקים בחינם.',
    es: 'Queda medio depósito. Pulsa aquí para ver cómo repostar gratis.',
  },
  low_fuel_during_ride_webview_header: { en: 'Refuelling', he: 'תדלוק', es: 'Repostar' },
  low_fuel_during_ride_webview_link: {
    en: 'https://example.com/fuel',
    he: 'https://example.com/fuel',
    es: 'https://example.com/fuel',
  },
};
