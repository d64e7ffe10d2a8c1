export const tabs = {
  bottom_navigation_main: 'Map',
  bottom_navigation_hourly_rent: 'Hourly rent',
  bottom_navigation_mid_term_rent: 'Car rent',
};
