import { words } from './words';

export const popups = {
  location_popup_title: { en: 'Where are you?', he: 'מה המיקום שלך?', es: '¿Dónde estás?' },
  location_popup_description: {
    en: 'With your location we show the vehicles around you.',
    he: 'עם המיקום שלך נציג את הרכבים שמסביב.',
    es: 'Con tu ubicación te mostramos los vehículos cercanos.',
  },
  location_popup_approve: { en: 'Open settings', he: 'להגדרות', es: 'Abrir ajustes' },
  location_popup_decline: { en: 'Not now', he: 'לא עכשיו', es: 'Ahora no' },
  exit_popup_title: { en: 'Leaving already?', he: 'כבר הולכים?', es: '¿Ya te vas?' },
  exit_popup_description: {
    en: 'Do you want to close the app?',
    he: 'לסגור את האפליקציה?',
    es: '¿Quieres cerrar la aplicación?',
  },
  exit_popup_approve: { en: 'Close the app', he: 'סגירת האפליקציה', es: 'Cerrar la aplicación' },
  exit_popup_decline: { en: 'Stay', he: 'להישאר', es: 'Quedarme' },
  offline_popup_title: { en: 'No connection', he: 'אין חיבור', es: 'Sin conexión' },
  offline_popup_description: {
    en: 'You can still open and lock your car over Bluetooth.',
    he: 'עדיין אפשר לפתוח ולנעול את הרכב בבלוטות׳.',
    es: 'Aún puedes abrir y cerrar el coche por Bluetooth.',
  },
  offline_popup_main_button: { en: 'Use Bluetooth', he: 'לבלוטות׳', es: 'Usar Bluetooth' },
  offline_popup_secondary_button: { en: 'Wait for the connection', he: 'להמתין לחיבור', es: 'Esperar la conexión' },
  delete_account_disclaimer_popup_title: { en: 'Goodbye!', he: 'להתראות!', es: '¡Hasta pronto!' },
  delete_account_disclaimer_popup_description: {
    en: 'Your account is deleted. We hope to see you on the road again.',
    he: 'החשבון נמחק. נשמח לפגוש אותך שוב בדרכים.',
    es: 'Tu cuenta se ha eliminado. Esperamos verte de nuevo en la carretera.',
  },
  delete_account_disclaimer_popup_button: { en: 'Close', he: 'סגירה', es: 'Cerrar' },
  packages_popup_title: { en: 'The purchase didn’t work', he: 'הרכישה לא הצליחה', es: 'La compra no ha funcionado' },
  packages_popup_description: {
    en: 'Do you have an active card? You never pay twice.',
    he: 'יש כרטיס פעיל? לא מחייבים פעמיים.',
    es: '¿Tienes una tarjeta activa? Nunca pagas dos veces.',
  },
  packages_popup_main_button: words.tryAgain,
  contact_us_success_popup_title: { en: 'Done', he: 'הצלחנו', es: 'Listo' },
  your_credit_card_has_been_successfully_added: {
    en: 'Your card was added.',
    he: 'הכרטיס נוסף.',
    es: 'Hemos añadido tu tarjeta.',
  },
  contact_us_error_message_title: { en: 'That didn’t work', he: 'זה לא הצליח', es: 'No ha funcionado' },
  failed_to_add_credit_card: {
    en: 'The card couldn’t be added.',
    he: 'לא ניתן היה להוסיף את הכרטיס.',
    es: 'No se ha podido añadir la tarjeta.',
  },
  low_fuel_end_ride_popup_title: { en: 'Nearly empty', he: 'המכל כמעט ריק', es: 'Casi vacío' },
  low_fuel_end_ride_popup_description: {
    en: 'Please refuel before you return the car. The fuel card is in the glove compartment.',
    he: 'נא לתדלק לפני החזרת הרכב. כרטיס התדלוק בתא הכפפות.',
    es: 'Reposta antes de devolver el coche. La tarjeta está en la guantera.',
  },
  low_fuel_end_ride_popup_main_button: { en: 'I’ll refuel', he: 'אתדלק', es: 'Voy a repostar' },
  low_fuel_end_ride_popup_secondary_button: words.endRide,
};
