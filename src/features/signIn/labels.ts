import { labelsWith } from '../../components';

/** What the configuration has no texts for: names of fields, and what a screen reader says of pictures. */
export const useLabels = labelsWith({
  callingCode: { en: 'Country calling code', he: 'קידומת המדינה', es: 'Prefijo del país' },
  chooseCountry: { en: 'Choose a country', he: 'בחירת מדינה', es: 'Elige un país' },
  noCountry: { en: 'No country found', he: 'לא נמצאה מדינה', es: 'No se encontró ningún país' },
  search: { en: 'Search', he: 'חיפוש', es: 'Buscar' },
});
