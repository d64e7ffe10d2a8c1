import type { TextKey } from '../../core/texts';
import { useAppSelector } from '../../store';

/** The configuration's texts for a screen: `text('key')`, or with what to show when the key has none. */
export function useTexts() {
  const translations = useAppSelector((state) => state.admin.translations);
  return <Name extends string>(key: Name & TextKey<Name>, fallback = ''): string => translations?.[key] || fallback;
}
