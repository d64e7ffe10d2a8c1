export type Language = 'en' | 'he' | 'es';

/** The server's language ids. */
export const LANGUAGE_KEYS: Record<Language, number> = { en: 1, he: 2, es: 3 };

let translations: Record<string, string> = {};

/** Replaces all texts, for code outside components; screens read theirs from the store. */
export function setTranslations(texts: Record<string, string>) {
  translations = texts;
}

export const translation = (key: string): string => translations[key] || '';
