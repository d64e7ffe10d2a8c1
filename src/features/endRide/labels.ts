import { labelsWith } from '../../components';

/** Words for which the configuration has no texts. */
export const useLabels = labelsWith({
  wellInPicture: { en: 'Is it well in the picture?', he: 'רואים אותו טוב בתמונה?', es: '¿Se ve bien en la foto?' },
});
