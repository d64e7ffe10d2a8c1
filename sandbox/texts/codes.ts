import { words } from './words';

export const codes = {
  scan_bike_qr_header_title_v2: {
    en: 'Scan the code on the vehicle',
    he: 'סריקת הקוד שעל הכלי',
    es: 'Escanea el código',
  },
  scan_bike_qr_turn_on_flash_v2: { en: 'Light', he: 'פנס', es: 'Luz' },
  scan_bike_qr_insert_code_v2: { en: 'Type the code', he: 'הקלדת הקוד', es: 'Escribir el código' },
  scan_bike_qr_insert_code_v2_explenation: {
    en: 'Type the number that stands under the code.',
    he: 'נא להקליד את המספר שמתחת לקוד.',
    es: 'Escribe el número que está debajo del código.',
  },
  insert_code_find_vehicle: { en: 'Find the vehicle', he: 'לחיפוש הכלי', es: 'Buscar el vehículo' },
  not_available_popup_title: words.somebodyFaster,
  not_available_popup_description: {
    en: 'This vehicle is taken. Please choose another one.',
    he: 'הכלי הזה תפוס. אפשר לבחור אחר.',
    es: 'Este vehículo está ocupado. Elige otro.',
  },
  not_available_popup_approve: { en: 'Got it', he: 'הבנתי', es: 'Entendido' },
  title_qr_code_popup: { en: 'We don’t know this code', he: 'הקוד הזה לא מוכר לנו', es: 'No conocemos este código' },
  description_qr_code_popup: {
    en: 'Scan the code on one of our vehicles, or type the number under it.',
    he: 'אפשר לסרוק קוד של אחד הכלים שלנו, או להקליד את המספר שמתחתיו.',
    es: 'Escanea el código de uno de nuestros vehículos o escribe el número que está debajo.',
  },
  approve_qr_code_popup: words.tryAgain,
  ble_connection_err_title: {
    en: 'We can’t reach the lock',
    he: 'אין קשר עם המנעול',
    es: 'No conectamos con el candado',
  },
  ble_connection_err_description: {
    en: 'Switch on Bluetooth, stand beside the e-bike and scan its code again.',
    he: 'צריך להפעיל בלוטות׳, לעמוד ליד האופניים ולסרוק שוב את הקוד.',
    es: 'Activa el Bluetooth, ponte junto a la bici eléctrica y escanea su código otra vez.',
  },
  ble_connection_err_button: words.tryAgain,
  get_another_ebike_title: {
    en: 'Please take another e-bike',
    he: 'נא לקחת אופניים אחרים',
    es: 'Coge otra bici eléctrica',
  },
  get_another_ebike_description: {
    en: 'The lock of this one won’t open. Your reservation is cancelled.',
    he: 'המנעול של האופניים האלה לא נפתח. ההזמנה שלך בוטלה.',
    es: 'El candado de esta no se abre. Hemos cancelado tu reserva.',
  },
  reservation_canceled_btl_action_button: { en: 'Find another one', he: 'למצוא אופניים אחרים', es: 'Buscar otra' },
  not_tavro_vehicle_title: {
    en: 'This vehicle isn’t one of ours',
    he: 'הכלי הזה לא שלנו',
    es: 'Este vehículo no es nuestro',
  },
  not_tavro_vehicle_description: {
    en: 'Scan the code on one of our vehicles, or choose one on the map.',
    he: 'אפשר לסרוק קוד של אחד הכלים שלנו, או לבחור אחד במפה.',
    es: 'Escanea el código de uno de nuestros vehículos o elige uno en el mapa.',
  },
  not_tavro_vehicle_approve: { en: 'Scan again', he: 'לסרוק שוב', es: 'Escanear otra vez' },
  not_tavro_vehicle_decline: { en: 'Back to the map', he: 'חזרה למפה', es: 'Volver al mapa' },
  not_available_popup_decline: { en: 'Back to the map', he: 'חזרה למפה', es: 'Volver al mapa' },
  qr_scan_mm_error: {
    en: 'We don’t know this number. Please check it.',
    he: 'המספר הזה לא מוכר לנו. כדאי לבדוק אותו שוב.',
    es: 'No conocemos este número. Compruébalo, por favor.',
  },
  camera_not_authorised: {
    en: 'We need your camera to read the code',
    he: 'כדי לקרוא את הקוד צריך גישה למצלמה',
    es: 'Necesitamos tu cámara para leer el código',
  },
  enable_settings: {
    en: 'Allow it in the settings of your phone.',
    he: 'אפשר לאשר אותה בהגדרות הטלפון.',
    es: 'Permítela en los ajustes de tu móvil.',
  },
  go_to_settings: { en: 'Open settings', he: 'להגדרות', es: 'Abrir ajustes' },
};
