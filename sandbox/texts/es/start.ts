export const start = {
  force_popup_title: 'Nueva versión',
  force_popup_description: 'Hay una nueva versión para tu móvil. Descárgala para continuar',
  force_popup_approve: 'Descargar',
  region_selection_title: '¿Dónde vas a conducir?',
  region_name_101: 'Dorvia',
  region_name_200: 'Casco antiguo',
  region_name_3: 'Ostrel',
  region_name_4: 'Quenza',
  region_name_6: 'Varnholt',
  region_name_7: 'Kelvrau',
  region_name_8: 'Lunde',
};
