import { en } from './en';
import { es } from './es';
import { he } from './he';
import type { Language } from '../call';

/** All texts of the app by key. English leads: the others hold the same keys. */
export const texts: Record<Language, Record<keyof typeof en, string>> = { en, he, es };
