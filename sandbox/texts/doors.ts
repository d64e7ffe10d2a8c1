import { words } from './words';

export const doors = {
  ble_bottom_sheet_locking_doors_without_BLE: {
    en: 'Locking the doors',
    he: 'נועלים את הדלתות',
    es: 'Cerrando las puertas',
  },
  ble_bottom_sheet_subtitle_locking_doors_without_BLE: {
    en: 'This takes a few seconds. Please stay near the car.',
    he: 'זה לוקח כמה שניות. נא להישאר ליד הרכב.',
    es: 'Tarda unos segundos. Quédate cerca del coche.',
  },
  ble_bottom_sheet_unlocking_doors_without_BLE: {
    en: 'Opening the doors',
    he: 'פותחים את הדלתות',
    es: 'Abriendo las puertas',
  },
  ble_bottom_sheet_subtitle_unlocking_doors_without_BLE: {
    en: 'This takes a few seconds. Please stay near the car.',
    he: 'זה לוקח כמה שניות. נא להישאר ליד הרכב.',
    es: 'Tarda unos segundos. Quédate cerca del coche.',
  },
  ble_bottom_sheet_unlocking_doors_with_BLE: {
    en: 'Opening the doors',
    he: 'פותחים את הדלתות',
    es: 'Abriendo las puertas',
  },
  ble_bottom_sheet_subtitle_unlocking_doors_with_BLE: {
    en: 'Your phone is talking to the car. Please stay next to it.',
    he: 'הטלפון מדבר עם הרכב. נא להישאר לידו.',
    es: 'Tu móvil está hablando con el coche. Quédate a su lado.',
  },
  ble_bottom_sheet_locking_doors_with_BLE: {
    en: 'Locking the doors',
    he: 'נועלים את הדלתות',
    es: 'Cerrando las puertas',
  },
  ble_bottom_sheet_subtitle_locking_doors_with_BLE: {
    en: 'Your phone is talking to the car. Please stay next to it.',
    he: 'הטלפון מדבר עם הרכב. נא להישאר לידו.',
    es: 'Tu móvil está hablando con el coche. Quédate a su lado.',
  },
  ble_bottom_sheet_pairing_required: {
    en: 'Connect your phone with the car',
    he: 'חיבור הטלפון לרכב',
    es: 'Conecta tu móvil con el coche',
  },
  ble_bottom_sheet_subtitle_pairing_required: {
    en: 'Your phone will ask you to pair. Please accept.',
    he: 'הטלפון יבקש לבצע צימוד. נא לאשר.',
    es: 'Tu móvil te pedirá emparejarse. Acéptalo, por favor.',
  },
  ble_bottom_sheet_action_continue_to_pairing: { en: 'Continue', he: 'המשך', es: 'Continuar' },
  ble_bottom_sheet_distance_issue: {
    en: 'We can’t find the car',
    he: 'לא מצאנו את הרכב',
    es: 'No encontramos el coche',
  },
  ble_bottom_sheet_subtitle_distance_issue: {
    en: 'Stand right next to it and try again.',
    he: 'נא לעמוד ממש לידו ולנסות שוב.',
    es: 'Ponte justo a su lado e inténtalo otra vez.',
  },
  ble_bottom_sheet_general_issue: { en: 'That didn’t work', he: 'זה לא הצליח', es: 'No ha funcionado' },
  ble_bottom_sheet_subtitle_general_issue: {
    en: 'Please check the doors and try again.',
    he: 'נא לבדוק את הדלתות ולנסות שוב.',
    es: 'Comprueba las puertas e inténtalo otra vez.',
  },
  ble_bottom_sheet_bluetooth_is_off: { en: 'Bluetooth is off', he: 'הבלוטות׳ כבוי', es: 'El Bluetooth está apagado' },
  ble_bottom_sheet_subtitle_bluetooth_is_off: {
    en: 'Switch it on, so that your phone can talk to the car.',
    he: 'נא להפעיל אותו כדי שהטלפון יוכל לדבר עם הרכב.',
    es: 'Enciéndelo para que tu móvil pueda hablar con el coche.',
  },
  ble_bottom_sheet_bluetooth_permission_android: {
    en: 'May we use Bluetooth?',
    he: 'אפשר להשתמש בבלוטות׳?',
    es: '¿Podemos usar el Bluetooth?',
  },
  ble_bottom_sheet_subtitle_bluetooth_permission_android: {
    en: 'Your phone needs it to open and lock the car.',
    he: 'הטלפון צריך אותו כדי לפתוח ולנעול את הרכב.',
    es: 'Tu móvil lo necesita para abrir y cerrar el coche.',
  },
  ble_bottom_sheet_bluetooth_permission_iOS: {
    en: 'May we use Bluetooth?',
    he: 'אפשר להשתמש בבלוטות׳?',
    es: '¿Podemos usar el Bluetooth?',
  },
  ble_bottom_sheet_subtitle_bluetooth_permission_iOS: {
    en: 'Your phone needs it to open and lock the car.',
    he: 'הטלפון צריך אותו כדי לפתוח ולנעול את הרכב.',
    es: 'Tu móvil lo necesita para abrir y cerrar el coche.',
  },
  ble_bottom_sheet_success_doors_unlock: { en: 'It’s open', he: 'הרכב פתוח', es: 'Ya está abierto' },
  ble_bottom_sheet_subtitle_success_doors_unlock: {
    en: 'Still locked? Just try again.',
    he: 'עדיין נעול? פשוט לנסות שוב.',
    es: '¿Sigue cerrado? Inténtalo otra vez.',
  },
  ble_bottom_sheet_success_doors_lock: { en: 'It’s locked', he: 'הרכב נעול', es: 'Ya está cerrado' },
  ble_bottom_sheet_subtitle_success_doors_lock: {
    en: 'Still open? Just try again.',
    he: 'עדיין פתוח? פשוט לנסות שוב.',
    es: '¿Sigue abierto? Inténtalo otra vez.',
  },
  ble_bottom_sheet_action_try_again: words.tryAgain,
  ble_bottom_sheet_action_got_it: { en: 'Got it', he: 'הבנתי', es: 'Entendido' },
  ble_bottom_sheet_action_permission: { en: 'Allow Bluetooth', he: 'לאשר בלוטות׳', es: 'Permitir Bluetooth' },
  ble_bottom_sheet_subaction_i_enabled_it_try_again: {
    en: 'It’s on now, try again',
    he: 'הפעלתי, לנסות שוב',
    es: 'Ya está encendido, intentar otra vez',
  },
  ble_bottom_sheet_subaction_i_approve_it_try_again: {
    en: 'I’ve allowed it, try again',
    he: 'אישרתי, לנסות שוב',
    es: 'Ya lo he permitido, intentar otra vez',
  },
};
