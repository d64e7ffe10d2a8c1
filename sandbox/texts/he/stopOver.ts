export const stopOver = {
  stop_over_v2_title: 'בהפסקה',
  stop_over_v2_subtitle: 'הרכב נשאר שלך.',
  stop_over_v2_pricing: 'הנסיעה נמשכת, במחיר ההמתנה הנמוך.',
  stop_over_v2_important_note_title: 'לפני שעוזבים את הרכב',
  stop_over_v2_important_note_subtitle: 'חונים במקום מותר, מכבים את המנוע ומשאירים את המפתח ברכב. נועלים באפליקציה: אף אחד אחר לא יכול לקחת אותו עד שחוזרים.',
  stop_over_v2_important_note_resume_button: 'ממשיכים בנסיעה',
};
