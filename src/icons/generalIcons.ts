/*
 * Joins both general tables into one; for a shared name, the element would win.
 */
import type { IconTable } from './format';
import { generalElements } from './general/elements';
import { generalMarkup } from './general/markup';
import { whenAsked } from './whenAsked';

export const generalIcons = whenAsked(() => ({ ...generalMarkup, ...generalElements }) satisfies IconTable);
