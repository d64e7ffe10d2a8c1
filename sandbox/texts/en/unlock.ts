export const unlock = {
  unlock_vehicle_scree_title: 'Your PIN',
  unlock_vehicle_scree_subtitle: 'The four digits that you chose when you signed up',
  unlock_vehicle_scree_error: 'That’s not your PIN. Please try again.',
  unlock_vehicle_scree_forgot: 'Forgot it?',
  unlock_vehicle_scree_contact: 'Call us',
  driving_unlock_doors: 'Unlock the doors',
};
