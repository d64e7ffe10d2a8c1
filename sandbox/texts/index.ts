import type { Language } from '../call';
import * as features from './all';

type Translated = Record<string, Record<Language, string>>;
type KeyOf<Feature> = Feature extends Feature ? keyof Feature : never;
type Key = KeyOf<(typeof features)[keyof typeof features]>;

declare module '../../src/core/texts' {
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type
  interface KnownTexts extends Record<Key, string> {}
}

/** A text that lacks one of the languages doesn't compile. */
const all = Object.values<Translated>(features).flatMap((feature) => Object.entries(feature));
const twice = all.map(([key]) => key).find((key, index, keys) => keys.indexOf(key) !== index);
if (twice) throw new Error(`Two files have a text for "${twice}"`);

const inLanguage = (language: Language) =>
  Object.fromEntries(all.map(([key, text]) => [key, text[language]])) as Record<Key, string>;

/** All texts of the app by language and key. */
export const texts = { en: inLanguage('en'), he: inLanguage('he'), es: inLanguage('es') };
