import { conf } from './editions';

/** Colours for letters on white or a pale ground. The signal colours beside them are too light to be read. */
export const ink = {
  link: '#1566c2',
  quiet: '#656574',
  error: '#d00000',
  good: '#3c7a14',
  changed: '#cf0057',
};

/** Letters on the edition's first colour. On green, white can't be read. */
export const onPrimary = conf.colors.primary === conf.colors.textColor ? '#ffffff' : conf.colors.textColor;

/** The phone's clock on that colour. */
export const clockOnPrimary = onPrimary === '#ffffff' ? 'light' : 'dark';

/** A quieter second line on that colour. On green a paler one couldn't be read. */
export const quietOnPrimary = onPrimary === '#ffffff' ? '#b9b9c8' : onPrimary;

/** The colour of letters on a ground: white where it can be read, else dark. */
export const lettersOn = (ground: string) => {
  if (ground === '#ffffff') return conf.colors.textColor;
  return ground === conf.colors.primary ? onPrimary : '#ffffff';
};

/** The gradient behind rentals, from top to bottom. White letters can be read on all of it. */
export const rentalBlue = ['#1742c1', '#1f6fd2'] as const;

/** Borders and dividing lines on white. */
export const hairline = '#d6d9e0';

/** The ground of fields, notes and photos on a white page. */
export const softGround = '#f1f3f8';
