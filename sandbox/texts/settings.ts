export const settings = {
  settings_language: { en: 'Language', he: 'שפה', es: 'Idioma' },
  settings_favorite: { en: 'My places', he: 'המקומות שלי', es: 'Mis lugares' },
  favorites_empty: { en: 'No places yet', he: 'אין עדיין מקומות', es: 'Aún no hay lugares' },
  advertisement_toggle_text: {
    en: 'Send me news and offers by e-mail',
    he: 'לשלוח לי חדשות ומבצעים באימייל',
    es: 'Envíame novedades y ofertas por correo',
  },
  faq_search_header_title: { en: 'Questions', he: 'שאלות נפוצות', es: 'Preguntas' },
};
