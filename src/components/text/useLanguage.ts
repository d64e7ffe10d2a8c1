import { useAppSelector } from '../../store';

/** The selected language code; absent until the first configuration is applied. */
export const useLanguage = (): string | undefined =>
  useAppSelector((state) => state.mainReducer.selectedLanguage) ?? undefined;
