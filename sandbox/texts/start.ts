export const start = {
  force_popup_title: { en: 'Version Update', he: 'עדכון גרסה', es: 'Nueva versión' },
  force_popup_description: {
    en: 'A new version is available for your device, download the latest update to continue',
    he: 'גרסה חדשה מחכה לך. צריך להוריד את העדכון כדי להמשיך',
    es: 'Hay una nueva versión para tu móvil. Descárgala para continuar',
  },
  force_popup_approve: { en: 'Download', he: 'להורדה', es: 'Descargar' },
  region_selection_title: { en: 'Where would you like to start?', he: 'איפה נוסעים?', es: '¿Dónde vas a conducir?' },
  region_name_101: { en: 'Dorvia', he: 'דורביה', es: 'Dorvia' },
  region_name_200: { en: 'Old Town', he: 'העיר העתיקה', es: 'Casco antiguo' },
  region_name_3: { en: 'Ostrel', he: 'אוסטרל', es: 'Ostrel' },
  region_name_4: { en: 'Quenza', he: 'קוונזה', es: 'Quenza' },
  region_name_6: { en: 'Varnholt', he: 'ורנהולט', es: 'Varnholt' },
  region_name_7: { en: 'Kelvrau', he: 'קלברו', es: 'Kelvrau' },
  region_name_8: { en: 'Lunde', he: 'לונדה', es: 'Lunde' },
};
