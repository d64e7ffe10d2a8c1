import { words } from './words';

/** What a newcomer is asked after the phone number, in its order. */
export const registrationSteps = {
  personal_details_reg_firstname: { en: 'First name', he: 'שם פרטי', es: 'Nombre' },
  personal_details_reg_lastname: { en: 'Last name', he: 'שם משפחה', es: 'Apellidos' },
  onfido_personal_details_reg_email: { en: 'E-mail', he: 'אימייל', es: 'Correo electrónico' },
  onfido_personal_details_reg_email_secondary_driver: {
    en: 'Your own e-mail',
    he: 'האימייל שלך',
    es: 'Tu propio correo',
  },
  personal_details_reg_not_valid_email: words.checkEmail,
  onfido_personal_detail_checkbox_text1: { en: 'Send me', he: 'אשמח לקבל', es: 'Envíame' },
  onfido_personal_detail_checkbox_text2: { en: 'news and offers', he: 'חדשות ומבצעים', es: 'novedades y ofertas' },
  onfido_personal_detail_checkbox_text3: {
    en: 'now and then.',
    he: 'מדי פעם.',
    es: 'de vez en cuando.',
  },
  onfido_personal_details_webview_title: { en: 'News and offers', he: 'חדשות ומבצעים', es: 'Novedades y ofertas' },
  onfido_personal_details_webview_link: {
    en: 'https://example.com/en/offers',
    he: 'https://example.com/he/offers',
    es: 'https://example.com/es/offers',
  },

  onfido_address_details_street: { en: 'Street', he: 'רחוב', es: 'Calle' },
  onfido_address_details_street_placeholder: {
    en: 'Begin to type your street',
    he: 'מתחילים להקליד את הרחוב',
    es: 'Empieza a escribir tu calle',
  },
  onfido_address_details_street_error: {
    en: 'Which street do you live in?',
    he: 'באיזה רחוב?',
    es: '¿En qué calle vives?',
  },
  onfido_address_details_house_number: { en: 'House number', he: 'מספר בית', es: 'Número' },
  onfido_address_details_house_number_error: { en: 'A number, please', he: 'חסר מספר', es: 'Falta el número' },
  onfido_address_details_flat_number: { en: 'Flat', he: 'דירה', es: 'Piso' },
  onfido_address_details_flat_number_error: { en: 'A number, please', he: 'חסר מספר', es: 'Falta el piso' },
  onfido_address_details_city: { en: 'City', he: 'עיר', es: 'Ciudad' },
  onfido_address_details_city_error: { en: 'Which city?', he: 'איזו עיר?', es: '¿Qué ciudad?' },
  onfido_address_details_postcode: { en: 'Postcode', he: 'מיקוד', es: 'Código postal' },
  onfido_address_details_postcode_error: { en: '5 to 8 digits', he: '5 עד 8 ספרות', es: 'De 5 a 8 cifras' },
  onfido_address_details_country: { en: 'Country', he: 'מדינה', es: 'País' },
  onfido_address_details_country_error: { en: 'Which country?', he: 'איזו מדינה?', es: '¿Qué país?' },
  onfido_address_details_main_button: { en: 'Continue', he: 'המשך', es: 'Continuar' },

  onfido_young_driver_question_title: { en: 'How old are you?', he: 'מה הגיל שלך?', es: '¿Cuántos años tienes?' },
  onfido_young_driver_toggle_experience: {
    en: 'I’ve held a driving licence for at least a year',
    he: 'יש לי רישיון נהיגה לפחות שנה',
    es: 'Tengo carné desde hace al menos un año',
  },
  onfido_young_driver_toggle_fees: {
    en: 'I know that young drivers pay a little more for insurance',
    he: 'ידוע לי שנהגים צעירים משלמים קצת יותר על הביטוח',
    es: 'Sé que los conductores jóvenes pagan algo más por el seguro',
  },
  onfido_young_driver_main_button: { en: 'Continue', he: 'המשך', es: 'Continuar' },

  young_driver_popup_title: { en: 'Young drivers', he: 'נהגים צעירים', es: 'Conductores jóvenes' },
  young_driver_button_popup: { en: 'Got it', he: 'הבנתי', es: 'Entendido' },

  onfido_how_to_scan_header: { en: 'Your licence and you', he: 'הרישיון והפנים שלך', es: 'Tu carné y tú' },
  onfido_how_to_scan_description_1: {
    en: 'Lay your licence on a dark, plain table.',
    he: 'מניחים את הרישיון על שולחן כהה וחלק.',
    es: 'Pon el carné sobre una mesa oscura y lisa.',
  },
  onfido_how_to_scan_description_2: {
    en: 'Look for good light. We take a picture of your face, too.',
    he: 'מחפשים אור טוב. נצלם גם את הפנים.',
    es: 'Busca buena luz. También saldrá tu cara.',
  },
  onfido_how_to_scan_button: { en: 'Take the pictures', he: 'לצילום', es: 'Hacer las fotos' },

  price_plan_button: words.takePlan,
  upgrade_price_plan_main_button: { en: 'Change to this plan', he: 'מעבר למסלול הזה', es: 'Cambiar a esta tarifa' },
  your_current_plan: { en: 'Your plan today', he: 'המסלול הנוכחי שלך', es: 'Tu tarifa actual' },
  select_pricing_plan: words.takePlan,

  onfido_coupon_subtitle: {
    en: 'A coupon gives you credit for your first rides.',
    he: 'קופון מזכה אותך בנסיעות הראשונות.',
    es: 'Un cupón te da saldo para tus primeros viajes.',
  },
  onfido_coupon_above_input: { en: 'Coupon code', he: 'קוד הקופון', es: 'Código del cupón' },
  onfido_coupon_apply_button: words.useCoupon,
  onfido_coupon_error_input: {
    en: 'We don’t know this code.',
    he: 'הקוד הזה לא מוכר לנו.',
    es: 'No conocemos este código.',
  },
  onfido_coupon_valid_input: { en: 'It’s yours!', he: 'הקופון שלך!', es: '¡Es tuyo!' },
  onfido_coupon_continue_button: { en: 'Next', he: 'הבא', es: 'Siguiente' },

  onfido_select_pin_code_subtitle: {
    en: 'You’ll type this PIN to start a car.',
    he: 'את הקוד הזה מקלידים כדי להתניע רכב.',
    es: 'Con este PIN arrancarás los coches.',
  },
  onfido_select_pin_code_above_input: { en: 'Four digits', he: 'ארבע ספרות', es: 'Cuatro cifras' },
  onfido_select_pin_code_main_button: { en: 'Continue', he: 'המשך', es: 'Continuar' },
  onfido_retype_pin_code_subtitle: {
    en: 'Once more, to be sure.',
    he: 'ועוד פעם אחת, ליתר ביטחון.',
    es: 'Otra vez, para estar seguros.',
  },
  onfido_retype_pin_code_above_input: {
    en: 'The same four digits',
    he: 'אותן ארבע ספרות',
    es: 'Las mismas cuatro cifras',
  },
  onfido_retype_pin_code_main_button: { en: 'Finish', he: 'סיום', es: 'Terminar' },

  onfido_auto_review_subtitle: {
    en: 'We’re checking your details',
    he: 'אנחנו בודקים את הפרטים שלך',
    es: 'Estamos comprobando tus datos',
  },
  onfido_auto_review_description: { en: 'This takes', he: 'זה לוקח', es: 'Tardaremos' },
  onfido_auto_review_description2: { en: 'a minute or two.', he: 'דקה או שתיים.', es: 'uno o dos minutos.' },
  onfido_auto_review_description3: {
    en: 'You can close the app: it tells you when you open it again.',
    he: 'אפשר לסגור את האפליקציה: היא תעדכן כשפותחים אותה שוב.',
    es: 'Puedes cerrar la app: te lo dirá cuando la abras de nuevo.',
  },

  onfido_reject_review_subtitle: {
    en: 'We can’t take you on as a driver',
    he: 'לא נוכל לאשר את ההרשמה שלך',
    es: 'No podemos aceptar tu registro',
  },
  onfido_reject_review_subtitle2: {
    en: 'Your details don’t meet our conditions.',
    he: 'הפרטים שלך לא עומדים בתנאים שלנו.',
    es: 'Tus datos no cumplen nuestras condiciones.',
  },
  onfido_reject_review_bottom: {
    en: 'Questions? Our team is glad to help.',
    he: 'שאלות? נשמח לעזור.',
    es: '¿Preguntas? Te ayudamos con gusto.',
  },

  onfido_manual_review_title: { en: 'Thank you!', he: 'תודה!', es: '¡Gracias!' },
  onfido_manual_review_subtitle: { en: 'One of us looks at', he: 'אחד מאיתנו בודק', es: 'Alguien del equipo revisa' },
  onfido_manual_review_subtitle2: { en: 'your registration.', he: 'את ההרשמה שלך.', es: 'tu registro.' },
  onfido_manual_review_description: { en: 'That takes', he: 'זה לוקח', es: 'Tarda' },
  onfido_manual_review_description2: { en: 'a day at most.', he: 'יום לכל היותר.', es: 'un día como máximo.' },
  onfido_manual_review_description3: { en: 'You’ll hear from us', he: 'נעדכן אותך', es: 'Te avisaremos' },
  onfido_manual_review_description4: { en: 'by message', he: 'בהודעה', es: 'por mensaje' },
  onfido_manual_review_description5: {
    en: 'as soon as you can drive.',
    he: 'ברגע שאפשר לנהוג.',
    es: 'cuando puedas conducir.',
  },
  onfido_manual_review_main_button: { en: 'To the map', he: 'למפה', es: 'Al mapa' },

  sts_whatnext_title: { en: 'Thank you!', he: 'תודה!', es: '¡Gracias!' },
  sts_whatnext_sbtitle: { en: 'One of us adds', he: 'אחד מאיתנו מוסיף', es: 'Alguien del equipo añade' },
  sts_whatnext_sbtitle2: {
    en: 'car sharing to your subscription.',
    he: 'נסיעות שיתופיות למנוי שלך.',
    es: 'el coche compartido a tu abono.',
  },
  sts_whatnext_desc1: { en: 'That takes', he: 'זה לוקח', es: 'Tarda' },
  sts_whatnext_desc2: { en: 'a day at most.', he: 'יום לכל היותר.', es: 'un día como máximo.' },
  sts_whatnext_desc3: { en: 'You’ll hear from us', he: 'נעדכן אותך', es: 'Te avisaremos' },
  sts_whatnext_desc4: { en: 'by message', he: 'בהודעה', es: 'por mensaje' },
  sts_whatnext_desc5: { en: 'as soon as it’s done.', he: 'ברגע שזה מוכן.', es: 'cuando esté listo.' },
  sts_whatnext_button: { en: 'To the map', he: 'למפה', es: 'Al mapa' },

  onfido_success_review_title: { en: 'Welcome aboard!', he: 'ברוכים הבאים!', es: '¡Te damos la bienvenida!' },
  onfido_success_review_subtitle: { en: 'You’re registered.', he: 'נרשמת בהצלחה.', es: 'Tu registro está completo.' },
  onfido_success_review_subtitle2: {
    en: 'Your first car is waiting.',
    he: 'הרכב הראשון מחכה לך.',
    es: 'Tu primer coche te espera.',
  },
  onfido_success_review_main_button: { en: 'Let’s drive', he: 'יוצאים לנסוע', es: 'A conducir' },
};
