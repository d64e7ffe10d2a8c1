export const tabs = {
  bottom_navigation_main: 'מפה',
  bottom_navigation_hourly_rent: 'השכרה לפי שעה',
  bottom_navigation_mid_term_rent: 'השכרת רכב',
};
