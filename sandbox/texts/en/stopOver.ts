export const stopOver = {
  stop_over_v2_title: 'Taking a break',
  stop_over_v2_subtitle: 'The car stays yours.',
  stop_over_v2_pricing: 'Your ride goes on, at the lower price for waiting.',
  stop_over_v2_important_note_title: 'Before you leave the car',
  stop_over_v2_important_note_subtitle: 'Park where it is allowed, switch the engine off and leave the key inside. Lock the car with the app: nobody else can take it until you are back.',
  stop_over_v2_important_note_resume_button: 'Drive on',
};
