import { useLanguage } from './useLanguage';

/** What a screen reader says where the screen shows only a picture. */
const labels = {
  back: { en: 'Back', he: 'חזרה', es: 'Atrás' },
  close: { en: 'Close', he: 'סגירה', es: 'Cerrar' },
  filter: { en: 'Filter', he: 'סינון', es: 'Filtrar' },
  loading: { en: 'Loading', he: 'בטעינה', es: 'Cargando' },
  more: { en: 'More', he: 'עוד', es: 'Más' },
  settings: { en: 'Settings', he: 'הגדרות', es: 'Ajustes' },
  star: { en: 'star', he: 'כוכב', es: 'estrella' },
  stars: { en: 'stars', he: 'כוכבים', es: 'estrellas' },
  cancel: { en: 'Cancel', he: 'ביטול', es: 'Cancelar' },
  confirm: { en: 'Confirm', he: 'אישור', es: 'Confirmar' },
  dateAndTime: { en: 'Date and time', he: 'תאריך ושעה', es: 'Fecha y hora' },
};

export type LabelName = keyof typeof labels;

export function useLabels() {
  const language = useLanguage();
  return (name: LabelName) => labels[name][language as 'en'] ?? labels[name].en;
}
