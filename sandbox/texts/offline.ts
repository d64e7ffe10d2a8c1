import { words } from './words';

export const offline = {
  offline_page_title: { en: 'No connection here', he: 'אין כאן קליטה', es: 'Aquí no hay conexión' },
  offline_page_subtitle: {
    en: 'Your car still listens to you',
    he: 'הרכב עדיין מקשיב לך',
    es: 'Tu coche aún te escucha',
  },
  offline_page_explanation: {
    en: 'Lock and open it over Bluetooth. We go on as usual once you are back online.',
    he: 'אפשר לנעול ולפתוח אותו בבלוטות׳. כשהקליטה תחזור נמשיך כרגיל.',
    es: 'Ciérralo y ábrelo por Bluetooth. Seguimos como siempre cuando vuelvas a tener conexión.',
  },
  offline_page_end_lost: {
    en: 'We can’t tell yet whether your ride has ended. You’ll see as soon as there’s a connection.',
    he: 'עוד לא ידוע אם הנסיעה הסתיימה. זה יתברר ברגע שתהיה קליטה.',
    es: 'Aún no sabemos si tu viaje ha terminado. Lo verás en cuanto haya conexión.',
  },
  offline_page_directions: { en: 'Your ride', he: 'הנסיעה שלך', es: 'Tu viaje' },
  oflline_lock_doors: { en: 'Lock', he: 'נעילה', es: 'Cerrar' },
  oflline_unlock_doors: { en: 'Open', he: 'פתיחה', es: 'Abrir' },
  offline_end_reservation_button: words.endRide,
  offline_contant_text: { en: 'Call us', he: 'להתקשר אלינו', es: 'Llámanos' },
  offline_end_reservation_toast_title: {
    en: 'Not without a connection',
    he: 'לא בלי קליטה',
    es: 'Sin conexión no se puede',
  },
  offline_end_reservation_toast_description: {
    en: 'Drive to where your phone has a signal, and end the ride there.',
    he: 'נא לנסוע למקום עם קליטה ולסיים שם את הנסיעה.',
    es: 'Ve a donde tu móvil tenga señal y termina allí el viaje.',
  },
};
