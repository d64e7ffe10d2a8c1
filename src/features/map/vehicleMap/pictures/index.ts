import type { MarkerProps } from '../../../../platform/map';
import { files, type PictureName } from './files';

export type { PictureName } from './files';

/** The picture of a marker, as the map takes it. */
export const picture = (name: PictureName): Pick<MarkerProps, 'image' | 'svg'> => ({ image: files[name] });
