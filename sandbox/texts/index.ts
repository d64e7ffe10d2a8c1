import type { Language } from '../call';
import { en } from './en';
import { es } from './es';
import { he } from './he';

type Key = keyof typeof en | keyof typeof he | keyof typeof es;

/** All texts of the app by key. What one language lacks doesn't compile. */
export const texts: Record<Language, Record<Key, string>> = { en, he, es };
