export const stopOver = {
  stop_over_v2_title: 'En pausa',
  stop_over_v2_subtitle: 'El coche sigue siendo tuyo.',
  stop_over_v2_pricing: 'El trayecto sigue, al precio reducido de espera.',
  stop_over_v2_important_note_title: 'Antes de dejar el coche',
  stop_over_v2_important_note_subtitle: 'Aparca donde esté permitido, apaga el motor y deja la llave dentro. Cierra el coche con la app: nadie más puede llevárselo hasta que vuelvas.',
  stop_over_v2_important_note_resume_button: 'Seguir el trayecto',
};
