/** Subscribers of the operator's other business join car sharing. */
export const upgrade = {
  sts_welcome_title: { en: 'More than your own car', he: 'יותר מהרכב שלך', es: 'Más que tu propio coche' },
  sts_welcome_subtitle: {
    en: 'Share our cars in town, too',
    he: 'גם הרכבים שלנו בעיר בשבילך',
    es: 'Comparte también nuestros coches',
  },
  sts_welcome_description: {
    en: 'You’re a subscriber already, so this takes a minute. You pay only when you drive.',
    he: 'כבר יש לך מנוי, אז זה לוקח דקה. משלמים רק כשנוסעים.',
    es: 'Ya tienes un abono: solo tardarás un minuto. Pagas solo cuando conduces.',
  },
  sts_welcome_letsgo: { en: 'Shall we?', he: 'מתחילים?', es: '¿Empezamos?' },
  sts_welcome_button: { en: 'Let’s go', he: 'יאללה', es: 'Vamos' },

  sts_young_title: { en: 'For young drivers', he: 'לנהגים צעירים', es: 'Conductores jóvenes' },
  sts_young_subtitle: { en: 'A little more for insurance', he: 'קצת יותר לביטוח', es: 'Algo más por el seguro' },
  sts_young_description: {
    en: 'Until you are 24, each ride costs a little more. You see the price before you drive.',
    he: 'עד גיל 24 כל נסיעה עולה קצת יותר. המחיר מופיע לפני שנוסעים.',
    es: 'Hasta los 24 años cada viaje cuesta un poco más. Verás el precio antes de conducir.',
  },
  sts_young_button: { en: 'All right', he: 'הבנתי', es: 'De acuerdo' },

  sts_price_plan_title: { en: 'Your plan', he: 'המסלול שלך', es: 'Tu tarifa' },
  sts_add_credit_card_title: { en: 'Payment method', he: 'אמצעי תשלום', es: 'Método de pago' },
  sts_pin_code_title: { en: 'Choose a PIN', he: 'בחירת קוד אישי', es: 'Elige un PIN' },
  sts_retype_pin_code_title: { en: 'Your PIN again', he: 'שוב הקוד האישי', es: 'Repite tu PIN' },
  select_pin_code_subtitle: {
    en: 'You’ll type these four digits to start a car.',
    he: 'את ארבע הספרות האלה מקלידים כדי להתניע רכב.',
    es: 'Con estas cuatro cifras arrancarás los coches.',
  },
  retype_pin_code_subtitle: {
    en: 'The same four digits, to be sure.',
    he: 'אותן ארבע ספרות, ליתר ביטחון.',
    es: 'Las mismas cuatro cifras, para estar seguros.',
  },

  sts_success_title: { en: 'You’re in!', he: 'הצטרפת!', es: '¡Ya estás dentro!' },
  sts_success_description: {
    en: 'All our cars in town are yours to drive.',
    he: 'כל הרכבים שלנו בעיר לרשותך.',
    es: 'Todos nuestros coches en la ciudad son tuyos para conducir.',
  },
  sts_success_letsgo: { en: 'Where to?', he: 'לאן נוסעים?', es: '¿Adónde vamos?' },
  sts_success_button: { en: 'To the map', he: 'למפה', es: 'Al mapa' },
};
