export const stopOver = {
  stop_over_v2_title: { en: 'Taking a break', he: 'בהפסקה', es: 'En pausa' },
  stop_over_v2_subtitle: { en: 'It stays yours.', he: 'הוא נשאר שלך.', es: 'Sigue siendo tuyo.' },
  stop_over_v2_pricing: {
    en: 'Your ride goes on, at the lower price for waiting.',
    he: 'הנסיעה נמשכת, במחיר ההמתנה הנמוך.',
    es: 'El viaje sigue, al precio reducido de espera.',
  },
  stop_over_v2_important_note_title: {
    en: 'Before you go',
    he: 'לפני שהולכים',
    es: 'Antes de irte',
  },
  stop_over_v2_important_note_subtitle: {
    en: 'Park where it is allowed, switch the engine off and leave the key inside. Lock the car with the app: nobody else can take it until you are back.',
    he: 'חונים במקום מותר, מכבים את המנוע ומשאירים את המפתח ברכב. נועלים באפליקציה: אף אחד אחר לא יכול לקחת אותו עד שחוזרים.',
    es: 'Aparca donde esté permitido, apaga el motor y deja la llave dentro. Cierra el coche con la app: nadie más puede llevárselo hasta que vuelvas.',
  },
  stop_over_v2_important_note_resume_button: { en: 'Drive on', he: 'ממשיכים בנסיעה', es: 'Seguir el viaje' },
};
