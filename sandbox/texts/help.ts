import { words } from './words';

export const help = {
  help_section_page_title: { en: 'Help', he: 'עזרה', es: 'Ayuda' },
  help_section_car_dont_start: { en: 'It doesn’t start', he: 'הרכב לא מתניע', es: 'No arranca' },
  help_section_unlock_issue: { en: 'It doesn’t open', he: 'הרכב לא נפתח', es: 'No se abre' },
  help_section_pin_code_title: { en: 'Let’s try your PIN', he: 'ננסה עם הקוד האישי', es: 'Probemos con tu PIN' },
  help_section_pin_code_subtitle: {
    en: 'It opens the doors and lets the engine start.',
    he: 'הוא פותח את הדלתות ומאפשר התנעה.',
    es: 'Abre las puertas y permite arrancar.',
  },
  help_section_pin_code_button: words.unlockDoors,
  help_section_chat_with_us: { en: 'Chat with us', he: 'צ׳אט איתנו', es: 'Chatea con nosotros' },
  help_section_report_accident: { en: 'Report an accident', he: 'דיווח על תאונה', es: 'Avisar de un accidente' },
  help_section_faq: { en: 'Questions', he: 'שאלות נפוצות', es: 'Preguntas' },
  accident_report_title: { en: 'An accident', he: 'תאונה', es: 'Un accidente' },
};
