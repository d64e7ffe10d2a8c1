import { labelsWith } from '../../components';

/** Words for which the configuration has no texts. */
export const useLabels = labelsWith({
  failed: {
    en: 'Your rides could not be loaded.',
    he: 'לא הצלחנו לטעון את הנסיעות.',
    es: 'No se pudieron cargar tus viajes.',
  },
});
