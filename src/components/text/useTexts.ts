import type { TextKey } from '../../core/texts';
import { useAppSelector } from '../../store';

/** Reads the configuration's texts: `text('key')`, or `text('key', other)` with what to show when the key has none. */
export function useTexts() {
  const translations = useAppSelector((state) => state.admin.translations);
  return <Name extends string>(key: Name & TextKey<Name>, fallback = ''): string => translations?.[key] || fallback;
}
