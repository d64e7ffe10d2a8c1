import type { Language } from '../../core/texts';
import { useLanguage } from './useLanguage';

type Labels<Name extends string> = Record<Name, Record<Language, string>>;

/** What a screen reader says about pictures without a text beside them. */
const kitLabels = {
  back: { en: 'Back', he: 'חזרה', es: 'Atrás' },
  close: { en: 'Close', he: 'סגירה', es: 'Cerrar' },
  filter: { en: 'Filter', he: 'סינון', es: 'Filtrar' },
  again: { en: 'Try again', he: 'לנסות שוב', es: 'Reintentar' },
  notLoaded: { en: 'This could not be loaded.', he: 'לא הצלחנו לטעון את זה.', es: 'No se pudo cargar.' },
  loading: { en: 'Loading', he: 'בטעינה', es: 'Cargando' },
  more: { en: 'More', he: 'עוד', es: 'Más' },
  settings: { en: 'Settings', he: 'הגדרות', es: 'Ajustes' },
  star: { en: 'star', he: 'כוכב', es: 'estrella' },
  stars: { en: 'stars', he: 'כוכבים', es: 'estrellas' },
  cancel: { en: 'Cancel', he: 'ביטול', es: 'Cancelar' },
  confirm: { en: 'Confirm', he: 'אישור', es: 'Confirmar' },
  dateAndTime: { en: 'Date and time', he: 'תאריך ושעה', es: 'Fecha y hora' },
} satisfies Labels<string>;

/**
 * Makes the hook by which a feature reads words that the configuration has no texts for: the feature's own and the
 * kit's. They come in the selected language, else in English.
 */
export function labelsWith<Name extends string>(own: Labels<Name>) {
  const labels: Labels<Name | keyof typeof kitLabels> = { ...kitLabels, ...own };
  return function useLabels() {
    const language = useLanguage();
    return (name: keyof typeof labels) => labels[name][language as Language] ?? labels[name].en;
  };
}

export const useLabels = labelsWith({});
