export const offline = {
  offline_page_title: 'No connection here',
  offline_page_subtitle: 'Your car still listens to you',
  offline_page_explanation: 'Lock and open it over Bluetooth. We go on as usual once you are back online.',
  offline_page_directions: 'Your ride',
  oflline_lock_doors: 'Lock',
  oflline_unlock_doors: 'Open',
  offline_end_reservation_button: 'End ride',
  offline_contant_text: 'Call us',
  offline_end_reservation_toast_title: 'Not without a connection',
  offline_end_reservation_toast_description: 'Drive to where your phone has a signal, and end the ride there.',
};
