import { conf } from './editions';

/** Colours for letters on white or a pale ground. The signal colours beside them are too light to be read. */
export const ink = {
  link: '#1566c2',
  quiet: '#656574',
  error: '#d00000',
  changed: '#cf0057',
};

/** Letters on the edition's first colour: white doesn't show on green. */
export const onPrimary = conf.colors.primary === conf.colors.textColor ? '#ffffff' : conf.colors.textColor;

/** A second line there. Green leaves no room for a paler one. */
export const quietOnPrimary = onPrimary === '#ffffff' ? '#b9b9c8' : onPrimary;

/** White letters, but on grounds on which they don't show. */
export const lettersOn = (ground: string) => {
  if (ground === '#ffffff') return conf.colors.textColor;
  return ground === conf.colors.primary ? onPrimary : '#ffffff';
};

/** The ground of rentals, from top to bottom: white letters stand on all of it. */
export const rentalBlue = ['#1742c1', '#1f6fd2'] as const;
