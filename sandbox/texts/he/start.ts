export const start = {
  force_popup_title: 'עדכון גרסה',
  force_popup_description: 'גרסה חדשה מחכה לך. הורידו את העדכון כדי להמשיך',
  force_popup_approve: 'להורדה',
  region_selection_title: 'איפה נוסעים?',
  region_name_101: 'דורביה',
  region_name_200: 'העיר העתיקה',
  region_name_3: 'אוסטרל',
  region_name_4: 'קוונזה',
  region_name_6: 'ורנהולט',
  region_name_7: 'קלברו',
  region_name_8: 'לונדה',
};
