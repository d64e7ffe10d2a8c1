import { useEffect } from 'react';

import { getItem } from '../../platform/storage';
import { useAppSelector } from '../../store';

const STORAGE_KEY = 'isTransMod';

let shown: boolean | undefined;

/** Whether texts show their translation keys. This is a setting for developers, read once in a run. */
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

/** Shows the key of a text. A text that is no translation stays as it is. */
export function TranslationKey({ text }: { text: unknown }) {
  const translations = useAppSelector((state) => state.admin.translations);
  if (typeof text !== 'string') return ' ';
  const key = text && Object.keys(translations ?? {}).find((name) => translations[name] === text);
  return `${key || text} `;
}
