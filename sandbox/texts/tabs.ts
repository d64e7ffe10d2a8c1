export const tabs = {
  bottom_navigation_main: { en: 'Map', he: 'מפה', es: 'Mapa' },
  bottom_navigation_hourly_rent: { en: 'Hourly rent', he: 'השכרה לפי שעה', es: 'Por horas' },
  bottom_navigation_mid_term_rent: { en: 'Car rent', he: 'השכרת רכב', es: 'Alquiler' },
};
