import { words } from './words';

export const damageReport = {
  damage_repoert_v2_title: { en: 'Any damage?', he: 'יש נזקים?', es: '¿Hay daños?' },
  damage_repoert_v2_subtitle: {
    en: 'Have a look around the vehicle. Whatever isn’t shown here, please add.',
    he: 'כדאי להקיף את הרכב. מה שלא מופיע כאן, נא להוסיף.',
    es: 'Da una vuelta alrededor. Añade lo que no aparezca aquí.',
  },
  damage_repoert_reported_damages: { en: 'Known damage', he: 'נזקים ידועים', es: 'Daños conocidos' },
  damage_repoert_see_all: { en: 'See all', he: 'לכל הנזקים', es: 'Ver todos' },
  damage_repoert_report_btn: { en: 'That’s all, unlock it', he: 'זה הכול, לפתוח', es: 'Eso es todo, abrir' },
  damage_report_v2_add_new_damage: { en: 'Add damage', he: 'הוספת נזק', es: 'Añadir daño' },
  damage_report_v2_added: {
    en: 'Thank you, we’ll look at the damage.',
    he: 'תודה, נבדוק את הנזק.',
    es: 'Gracias, revisaremos el daño.',
  },
  damage_report_v2_pending: { en: 'In review', he: 'בבדיקה', es: 'En revisión' },
  title_helmet_popup: { en: 'Don’t forget the helmet', he: 'לא לשכוח קסדה', es: 'No olvides el casco' },
  description_helmet_popup: {
    en: 'It lies in the box behind the seat, which opens with the moped.',
    he: 'היא בארגז שמאחורי המושב, שנפתח יחד עם הקטנוע.',
    es: 'Está en el baúl, detrás del asiento, que se abre con la moto.',
  },
  approve_helmet_popup: { en: 'Got it', he: 'הבנתי', es: 'Entendido' },
  take_picture_of_damge: { en: 'Take a picture of the damage', he: 'נא לצלם את הנזק', es: 'Haz una foto del daño' },
  take_a_selfie_use_photo: { en: 'Use this one', he: 'התמונה טובה', es: 'Usar esta' },
  take_a_selfie_try_agian: words.takeAgain,
  damage_description_title: { en: 'What happened here?', he: 'מה קרה כאן?', es: '¿Qué ha pasado aquí?' },
  damage_description_subtitle: {
    en: 'A few words help us to mend it',
    he: 'כמה מילים יעזרו לנו לתקן',
    es: 'Unas palabras nos ayudan a repararlo',
  },
  damage_description_save: { en: 'Save', he: 'שמירה', es: 'Guardar' },
  damage_description_cancel: { en: 'Cancel', he: 'ביטול', es: 'Cancelar' },
};
