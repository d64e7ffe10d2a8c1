export const unlock = {
  unlock_vehicle_scree_title: 'הקוד שלך',
  unlock_vehicle_scree_subtitle: 'ארבע הספרות שבחרת בהרשמה',
  unlock_vehicle_scree_error: 'זה לא הקוד שלך. אפשר לנסות שוב.',
  unlock_vehicle_scree_forgot: 'שכחת?',
  unlock_vehicle_scree_contact: 'להתקשר אלינו',
  driving_unlock_doors: 'פתיחת הדלתות',
};
