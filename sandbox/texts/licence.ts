import { words } from './words';

const details = {
  subtitle: {
    en: 'Check what we read, and fill in the rest.',
    he: 'כדאי לבדוק מה קראנו ולהשלים את השאר.',
    es: 'Revisa lo que hemos leído y completa el resto.',
  },
  address: { en: 'Address', he: 'כתובת', es: 'Dirección' },
  birth_day: { en: 'Date of birth', he: 'תאריך לידה', es: 'Nacimiento' },
  expiry_date: { en: 'Valid until', he: 'בתוקף עד', es: 'Válido hasta' },
  document_number: { en: 'Licence number', he: 'מספר רישיון', es: 'Número del carné' },
  id: words.idNumber,
  vehicle_type: { en: 'Licence classes', he: 'דרגות הרישיון', es: 'Clases del carné' },
};

const selfie = {
  title: { en: 'Now a selfie', he: 'עכשיו סלפי', es: 'Ahora un selfi' },
  subtitle: {
    en: 'Look straight into the camera, in good light and without sunglasses or a hat.',
    he: 'מסתכלים ישר למצלמה, באור טוב, בלי משקפי שמש וכובע.',
    es: 'Mira a la cámara, con buena luz y sin gafas de sol ni gorra.',
  },
  button: { en: 'I’m ready', he: 'אפשר לצלם', es: 'Hacer el selfi' },
  camera: { en: 'Your face goes in here', he: 'הפנים בתוך המסגרת', es: 'Pon tu cara aquí' },
};

export const licence = {
  // The new licence of a customer
  dlu_screen_title: { en: 'Your driving licence', he: 'רישיון הנהיגה שלך', es: 'Tu carné de conducir' },
  dlu_screen_description: {
    en: 'It’s time for a new driving licence. Show it to us and keep driving.',
    he: 'הגיע הזמן לרישיון חדש. מציגים אותו לנו וממשיכים לנהוג.',
    es: 'Toca renovar el carné. Enséñanos el nuevo y sigue conduciendo.',
  },
  dlu_screen_description_below: {
    en: 'Take it out, then scan it.',
    he: 'מוציאים אותו מהארנק וסורקים.',
    es: 'Tenlo a mano y escanéalo.',
  },
  dlu_screen_button: { en: 'Scan', he: 'סריקה', es: 'Escanear' },
  license_details_update_subtitle: details.subtitle,
  license_details_update_address: details.address,
  license_details_update_birth_day: details.birth_day,
  license_details_update_expiry_date: details.expiry_date,
  license_details_update_document_number: details.document_number,
  license_details_update_id: details.id,
  license_details_update_vehicle_type: details.vehicle_type,
  license_details_update_button: { en: 'Continue', he: 'המשך', es: 'Continuar' },
  how_to_selfie_udl_title: selfie.title,
  how_to_selfie_udl_subtitle: selfie.subtitle,
  how_to_selfie_udl_submit_button: selfie.button,
  take_a_selfie_udl_title: selfie.camera,
  take_a_selfie_udl_use_photo: { en: 'Use this one', he: 'התמונה טובה', es: 'Usar esta' },
  take_a_selfie_udl_try_agian: words.takeAgain,
  finish_udl_success_subtitle: { en: 'We have your new licence', he: 'הרישיון החדש אצלנו', es: 'Ya tenemos tu carné' },
  finish_udl_success_description: {
    en: 'We’ll look at it within a day, and tell you if something is missing.',
    he: 'נבדוק אותו תוך יממה, ונעדכן אם משהו חסר.',
    es: 'Lo revisaremos en un día y te avisaremos si falta algo.',
  },
  finish_udl_success_button: { en: 'To the map', he: 'למפה', es: 'Al mapa' },
  finish_udl_fail_subtitle: {
    en: 'Your licence isn’t confirmed',
    he: 'הרישיון שלך לא מאושר',
    es: 'Tu carné no está confirmado',
  },
  finish_udl_fail_description_4409: {
    en: 'A new one can’t be added in the app. Please contact us, and we’ll sort it out.',
    he: 'אי אפשר להוסיף רישיון חדש באפליקציה. אפשר לפנות אלינו ונסדר את זה.',
    es: 'No puedes añadir uno nuevo en la app. Escríbenos y lo arreglamos.',
  },
  finish_udl_fail_description_4410: {
    en: 'Please contact us: we’ll tell you what is missing.',
    he: 'אפשר לפנות אלינו ונגיד מה חסר.',
    es: 'Escríbenos y te diremos qué falta.',
  },
  finish_udl_fail_button: { en: 'To the map', he: 'למפה', es: 'Al mapa' },

  // Newcomers, before there was an identity check
  license_details_subtitle: details.subtitle,
  license_details_address: details.address,
  license_details_birth_day: details.birth_day,
  license_details_expiry_date: details.expiry_date,
  license_details_document_number: details.document_number,
  license_details_id: details.id,
  license_details_vehicle_type: details.vehicle_type,
  how_to_selfie_title: selfie.title,
  how_to_selfie_subtitle: selfie.subtitle,
  how_to_selfie_submit_button: selfie.button,
  take_a_selfie_title: selfie.camera,
};
