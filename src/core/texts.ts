export type Language = 'en' | 'he' | 'es';

/** The server's language ids. */
export const LANGUAGE_KEYS: Record<Language, number> = { en: 1, he: 2, es: 3 };

let translations: Record<string, string> = {};

/** Replaces all texts, for code outside components; screens read theirs from the store. */
export function setTranslations(texts: Record<string, string>) {
  translations = texts;
}

/** The keys of all texts. The local operator, who has them, adds the others. */
export interface KnownTexts {
  error_customMessage_0: string;
}

/** A key written out must be known. Others are put together while the app runs. */
export type TextKey<Name extends string> =
  Record<never, 1> extends Record<Name, 1> ? Name : Name extends keyof KnownTexts ? Name : { isInNoFile: Name };

export const translation = <Name extends string>(key: Name & TextKey<Name>): string => translations[key] || '';
