import { labelsWith } from '../../components';

/** Words for which the configuration has no texts. */
export const useLabels = labelsWith({
  perHour: { en: 'per hour', he: 'לשעה', es: 'por hora' },
  perDay: { en: 'per day', he: 'ליום', es: 'por día' },
  failed: {
    en: 'Your rides could not be loaded.',
    he: 'לא הצלחנו לטעון את הנסיעות.',
    es: 'No se pudieron cargar tus viajes.',
  },
});
