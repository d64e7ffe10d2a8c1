import type { MarkerProps } from '../../../../platform/map';
import { drawings } from './drawings';
import type { PictureName } from './files';

export type { PictureName } from './files';

export const picture = (name: PictureName): Pick<MarkerProps, 'image' | 'svg'> => ({ svg: drawings[name] });
