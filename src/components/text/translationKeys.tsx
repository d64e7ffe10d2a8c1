import { useEffect } from 'react';

import { getItem } from '../../platform/storage';
import { useAppSelector } from '../../store';

const STORAGE_KEY = 'isTransMod';

let shown: boolean | undefined;

/** A developer's setting, read once a run: texts show their translation keys. */
export function useTranslationKeys() {
  useEffect(() => {
    if (shown !== undefined) return;
    getItem(STORAGE_KEY).then(
      (stored) => {
        shown = stored === 'true';
      },
      () => {
        shown = false;
      },
    );
  }, []);
  return shown === true;
}

/** The key of a text; a text that is no translation stays as it is. */
export function TranslationKey({ text }: { text: unknown }) {
  const translations = useAppSelector((state) => state.admin.translations);
  if (typeof text !== 'string') return ' ';
  const key = text && Object.keys(translations ?? {}).find((name) => translations[name] === text);
  return `${key || text} `;
}
