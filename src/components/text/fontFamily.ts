import { isRtl } from '../../core/rtl';

export type FontWeight = number | string;

const hebrew = { regular: 'Heebo-Regular', semi: 'Heebo-SemiBold', bold: 'Heebo-Bold' };
const latin = { regular: 'Poppins-Regular', semi: 'Poppins-Medium', bold: 'Poppins-Bold' };

type Bucket = keyof typeof latin;

/** The bucket of a weight: a number, a text holding a number, or a bucket's own name. */
export function fontWeightFun(weight: FontWeight = 0): Bucket {
  if (weight === 'semi' || weight === 'bold') return weight;
  const value = Number(weight);
  if (value >= 700) return 'bold';
  return value > 400 ? 'semi' : 'regular';
}

export const fontFamily = (language?: string | null, weight?: FontWeight) =>
  (isRtl(language ?? undefined) ? hebrew : latin)[fontWeightFun(weight)];
