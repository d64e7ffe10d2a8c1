export const everywhere = {
  open_settings: 'Open settings',
  camera_not_authorized: 'We need your camera for this. You can allow it in the settings.',
  navigation_apps_select_title: 'Open in Maps',
  navigation_apps_select_description: 'What app would you like to use?',
  navigation_apps_select_cancel_button: 'Cancel',
  contact_us_support_phone_number: '*3700',
  contact_us_error_message_description: 'Something went wrong. Please try again in a moment.',
  a2a_green_toster_title: 'Success',
  a2a_green_toster_description: 'Reservation created successfully',
};
