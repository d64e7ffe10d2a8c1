export const start = {
  force_popup_title: 'Version Update',
  force_popup_description: 'A new version is available for your device, download the latest update to continue',
  force_popup_approve: 'Download',
  region_selection_title: 'Where would you like to start?',
  region_name_101: 'Dorvia',
  region_name_200: 'Old Town',
  region_name_3: 'Ostrel',
  region_name_4: 'Quenza',
  region_name_6: 'Varnholt',
  region_name_7: 'Kelvrau',
  region_name_8: 'Lunde',
};
