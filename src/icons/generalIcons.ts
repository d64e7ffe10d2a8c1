import type { IconTable } from './format';
import { generalElements } from './general/elements';
import { generalMarkup } from './general/markup';

export const generalIcons = { ...generalMarkup, ...generalElements } satisfies IconTable;
