import { labelsWith } from '../../components';

/** Words for which the configuration has no texts. */
export const useLabels = labelsWith({
  less: { en: 'less', he: 'פחות', es: 'menos' },
  station: { en: 'cars', he: 'רכבים', es: 'coches' },
  searched: { en: 'The place you searched for', he: 'המקום שחיפשת', es: 'El lugar que has buscado' },
  oneFree: { en: 'car is free', he: 'רכב פנוי', es: 'coche libre' },
  kilometres: { en: 'km', he: 'ק"מ', es: 'km' },
});
