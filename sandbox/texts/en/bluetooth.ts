export const bluetooth = {
  pre_ble_permission_title: 'Your phone is about to ask you something',
  pre_ble_permission_description:
    'Allow Bluetooth, and your phone opens and locks the car, even in a garage without a signal.',
  pre_ble_permission_button: 'Continue',
  ble_offline_title_premsion: 'Allow your location',
  ble_offline_content_premsion:
    'On this version of Android, Bluetooth can only find the car when the app may use your location.',
  deny_ble: 'Not now',
  allow_ble: 'Open settings',
  ble_connection_issue: 'Connecting to the car',
  sorry_we_ran: 'Your phone remembers an old connection',
  requires_action: 'Make it forget the car, and they will find each other again.',
  unpair_ble: 'This is how:',
  ble_unpair_1: '1. Open the settings of your phone',
  ble_unpair_2: '2. Tap Bluetooth and look for',
  ble_unpair_3: '3. Tap the mark beside it',
  ble_unpair_4: '4. Choose “Forget This Device”, and come back here',
  login_error_popup_action_button: 'Try again',
  need_help: 'Need help?',
};
