import { words } from './words';

export const bluetooth = {
  pre_ble_permission_title: {
    en: 'Your phone is about to ask you something',
    he: 'הטלפון עומד לשאול אותך משהו',
    es: 'Tu móvil va a preguntarte algo',
  },
  pre_ble_permission_description: {
    en: 'Allow Bluetooth, and your phone opens and locks the car, even in a garage without a signal.',
    he: 'אישור הבלוטות׳ מאפשר לטלפון לפתוח ולנעול את הרכב, גם בחניון בלי קליטה.',
    es: 'Permite el Bluetooth, y tu móvil abrirá y cerrará el coche, incluso en un garaje sin señal.',
  },
  pre_ble_permission_button: { en: 'Continue', he: 'המשך', es: 'Continuar' },
  ble_offline_title_premsion: { en: 'Allow your location', he: 'גישה למיקום', es: 'Permite tu ubicación' },
  ble_offline_content_premsion: {
    en: 'On this version of Android, Bluetooth can only find the car when the app may use your location.',
    he: 'בגרסת אנדרואיד זו הבלוטות׳ מוצא את הרכב רק כשמותר לאפליקציה להשתמש במיקום.',
    es: 'En esta versión de Android, el Bluetooth solo encuentra el coche si la app puede usar tu ubicación.',
  },
  deny_ble: { en: 'Not now', he: 'לא עכשיו', es: 'Ahora no' },
  allow_ble: { en: 'Open settings', he: 'להגדרות', es: 'Abrir ajustes' },
  ble_connection_issue: { en: 'Connecting to the car', he: 'חיבור לרכב', es: 'Conexión con el coche' },
  sorry_we_ran: {
    en: 'Your phone remembers an old connection',
    he: 'הטלפון זוכר חיבור ישן',
    es: 'Tu móvil recuerda una conexión antigua',
  },
  requires_action: {
    en: 'Make it forget the car, and they will find each other again.',
    he: 'צריך לתת לו לשכוח את הרכב, והם ימצאו זה את זה מחדש.',
    es: 'Haz que olvide el coche, y volverán a encontrarse.',
  },
  unpair_ble: { en: 'This is how:', he: 'ככה עושים את זה:', es: 'Se hace así:' },
  ble_unpair_1: {
    en: '1. Open the settings of your phone',
    he: '1. לפתוח את הגדרות הטלפון',
    es: '1. Abre los ajustes de tu móvil',
  },
  ble_unpair_2: {
    en: '2. Tap Bluetooth and look for',
    he: '2. להקיש על Bluetooth ולחפש את',
    es: '2. Toca Bluetooth y busca',
  },
  ble_unpair_3: { en: '3. Tap the mark beside it', he: '3. להקיש על הסימן שלידו', es: '3. Toca la marca de al lado' },
  ble_unpair_4: {
    en: '4. Choose “Forget This Device”, and come back here',
    he: '4. לבחור ״שכח מכשיר זה״ ולחזור לכאן',
    es: '4. Elige «Omitir dispositivo» y vuelve aquí',
  },
  login_error_popup_action_button: words.tryAgain,
  need_help: { en: 'Need help?', he: 'צריך עזרה?', es: '¿Necesitas ayuda?' },
};
