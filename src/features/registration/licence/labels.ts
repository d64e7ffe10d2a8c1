import { labelsWith } from '../../../components';

/** Words that the configuration has no texts for. */
export const useLabels = labelsWith({
  toBeTyped: {
    en: 'We couldn’t scan your licence. Please type what it says.',
    he: 'לא הצלחנו לסרוק את הרישיון. אפשר להקליד את הפרטים.',
    es: 'No pudimos escanear tu carné. Escribe los datos.',
  },
  tooYoung: { en: 'Drivers are 18 or older.', he: 'נוהגים מגיל 18.', es: 'Se conduce a partir de los 18.' },
  ranOut: { en: 'This licence has run out.', he: 'הרישיון הזה פג.', es: 'Este carné ha caducado.' },
});
