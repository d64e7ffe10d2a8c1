import type { Language } from '../call';
import { arrival } from './arrival';
import { en } from './en';
import { es } from './es';
import { he } from './he';

type Key = keyof typeof en | keyof typeof arrival.en;

/** All texts of the app by key. English leads: the others hold the same keys. */
export const texts: Record<Language, Record<Key, string>> = {
  en: { ...en, ...arrival.en },
  he: { ...he, ...arrival.he },
  es: { ...es, ...arrival.es },
};
