export const offline = {
  offline_page_title: 'אין כאן קליטה',
  offline_page_subtitle: 'הרכב עדיין מקשיב לך',
  offline_page_explanation: 'אפשר לנעול ולפתוח אותו בבלוטות׳. כשהקליטה תחזור נמשיך כרגיל.',
  offline_page_directions: 'הנסיעה שלך',
  oflline_lock_doors: 'נעילה',
  oflline_unlock_doors: 'פתיחה',
  offline_end_reservation_button: 'סיום נסיעה',
  offline_contant_text: 'להתקשר אלינו',
  offline_end_reservation_toast_title: 'לא בלי קליטה',
  offline_end_reservation_toast_description: 'נא לנסוע למקום עם קליטה ולסיים שם את הנסיעה.',
};
