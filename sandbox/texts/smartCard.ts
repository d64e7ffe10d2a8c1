import { words } from './words';

export const smartCard = {
  sc_explain_header_title: { en: 'Smart card', he: 'כרטיס חכם', es: 'Tarjeta inteligente' },
  sc_explain_title: { en: 'A key for rainy days', he: 'מפתח ליום סגריר', es: 'Una llave para los días malos' },
  sc_explain_first_description: {
    en: 'It opens the car when your phone is empty or has no network.',
    he: 'הוא פותח את הרכב כשהטלפון ריק או בלי קליטה.',
    es: 'Abre el coche cuando tu móvil no tiene batería o cobertura.',
  },
  sc_explain_second_description: {
    en: 'It takes a minute, and saves you waiting for help.',
    he: 'זה לוקח דקה, וחוסך המתנה לעזרה.',
    es: 'Es un minuto, y te ahorra esperar ayuda.',
  },
  sc_explain_button: { en: 'Let’s go', he: 'קדימה', es: 'Vamos' },
  sc_stepone_header_title: { en: 'Take the card', he: 'לוקחים את הכרטיס', es: 'Coge la tarjeta' },
  sc_stepone_lable: { en: 'STEP 1', he: 'שלב 1', es: 'PASO 1' },
  sc_step_one_title: {
    en: 'It lies in the glove compartment',
    he: 'הוא נמצא בתא הכפפות',
    es: 'Está en la guantera',
  },
  sc_step_one_button: { en: 'I have it', he: 'הוא אצלי', es: 'Ya la tengo' },
  sc_step_one_problem: { en: 'I can’t find it', he: 'לא מצאתי', es: 'No la encuentro' },
  sc_steptwo_header_title: { en: 'Enter its code', he: 'הזנת הקוד', es: 'Introduce el código' },
  sc_step_two_lable: { en: 'STEP 2', he: 'שלב 2', es: 'PASO 2' },
  sc_step_two_title: { en: 'The code stands on its back', he: 'הקוד מופיע בגב הכרטיס', es: 'El código está detrás' },
  sc_step_two_under_textinput: {
    en: '8 to 12 letters and digits',
    he: '8 עד 12 אותיות באנגלית וספרות',
    es: 'De 8 a 12 letras y cifras',
  },
  sc_step_two_button: { en: 'Link the card', he: 'קישור הכרטיס', es: 'Vincular la tarjeta' },
  smart_card_error_4442: {
    en: 'This card belongs to somebody else.',
    he: 'הכרטיס הזה שייך למישהו אחר.',
    es: 'Esta tarjeta es de otra persona.',
  },
  smart_card_error_4443: {
    en: 'This isn’t the card of this car.',
    he: 'זה לא הכרטיס של הרכב הזה.',
    es: 'Esta no es la tarjeta de este coche.',
  },
  smart_card_error_4444: { en: 'Please check the code.', he: 'כדאי לבדוק את הקוד.', es: 'Revisa el código.' },
  sc_success_header: { en: 'Smart card', he: 'כרטיס חכם', es: 'Tarjeta inteligente' },
  sc_success_title: { en: 'The card is linked', he: 'הכרטיס מקושר', es: 'Tarjeta vinculada' },
  sc_success_first_description: {
    en: 'Hold it against the windscreen to open or lock the car.',
    he: 'מצמידים אותו לשמשה כדי לפתוח או לנעול.',
    es: 'Acércala al parabrisas para abrir o cerrar el coche.',
  },
  sc_success_second_description: {
    en: 'Please leave it in the glove compartment when the ride is over.',
    he: 'בסוף הנסיעה מחזירים אותו לתא הכפפות.',
    es: 'Déjala en la guantera al terminar el viaje.',
  },
  sc_success_button: words.backToRide,
  no_smart_card: { en: 'No smart card', he: 'אין כרטיס חכם', es: 'Sin tarjeta' },
  sc_fail_title: { en: 'Sorry about that', he: 'סליחה על כך', es: 'Lo sentimos' },
  sc_fail_description: {
    en: 'If you want to park underground or far from any network, call us first.',
    he: 'לפני חניה תת־קרקעית או במקום בלי קליטה, נא להתקשר אלינו.',
    es: 'Si vas a aparcar bajo tierra o sin cobertura, llámanos antes.',
  },
  sc_fail_button: words.backToRide,
  sc_fail_callus: { en: 'Call us', he: 'להתקשר אלינו', es: 'Llámanos' },
};
