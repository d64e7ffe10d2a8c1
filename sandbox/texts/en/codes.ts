export const codes = {
  scan_bike_qr_header_title_v2: 'Scan the code on the vehicle',
  scan_bike_qr_turn_on_flash_v2: 'Light',
  scan_bike_qr_insert_code_v2: 'Type the code',
  scan_bike_qr_insert_code_v2_explenation: 'Type the number that stands under the code.',
  insert_code_find_vehicle: 'Find the vehicle',
  not_available_popup_title: 'Somebody was faster',
  not_available_popup_description: 'This vehicle is taken. Please choose another one.',
  not_available_popup_approve: 'Got it',
  title_qr_code_popup: 'We don’t know this code',
  description_qr_code_popup: 'Scan the code on one of our vehicles, or type the number under it.',
  approve_qr_code_popup: 'Try again',
};
