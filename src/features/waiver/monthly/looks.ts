import { isCity } from '../../../core/editions';
import { ink } from '../../../core/ink';
import { scenes } from './pictures';

/** What differs between the three pages. */
export const looks = {
  offer: { scene: scenes.offer, scrollsBelow: 840, status: undefined },
  covered: { scene: scenes.covered, scrollsBelow: 700, status: ink.link },
  end: { scene: scenes.end, scrollsBelow: 840, status: '#a35c00' },
};

export type Page = keyof typeof looks;

export const linkColor = isCity ? ink.good : ink.link;
export const chevronColor = isCity ? '#003b89' : '#8b8ec4';
