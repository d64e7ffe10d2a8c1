export const everywhere = {
  open_settings: 'להגדרות',
  camera_not_authorized: 'כדי להמשיך צריך גישה למצלמה. אפשר לאשר אותה בהגדרות.',
  navigation_apps_select_title: 'פתיחה במפות',
  navigation_apps_select_description: 'באיזו אפליקציה לנווט?',
  navigation_apps_select_cancel_button: 'ביטול',
  contact_us_support_phone_number: '*3700',
  contact_us_error_message_description: 'משהו השתבש. נסו שוב בעוד רגע.',
  a2a_green_toster_title: 'מעולה',
  a2a_green_toster_description: 'ההזמנה נקלטה בהצלחה',
};
