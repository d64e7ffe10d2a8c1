export const tabs = {
  bottom_navigation_main: 'Mapa',
  bottom_navigation_hourly_rent: 'Por horas',
  bottom_navigation_mid_term_rent: 'Alquiler',
};
