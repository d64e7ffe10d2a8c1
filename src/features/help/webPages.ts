import type { RootState } from '../../store';

/** The page that a setting names for the customer's region and language. */
export const pageOf =
  (setting: 'termAndConditions' | 'privacyPolicy' | 'changePlanLink') =>
  ({ admin, mainReducer }: RootState): string | undefined =>
    admin.settings?.[setting]?.[mainReducer.selectedRegion ?? '']?.[mainReducer.selectedLanguage ?? ''];

export type WebPage = 'contactUs' | 'faq' | 'aboutUs';

/** The operator's page for the customer's region and language, or the English one. */
export function addressOf(page: WebPage, { admin, mainReducer }: RootState): string {
  const byLanguage = admin.settings?.dynamicScreenByRegion?.[page]?.[mainReducer.selectedRegion ?? ''];
  return byLanguage?.[mainReducer.selectedLanguage ?? ''] ?? byLanguage?.en ?? '';
}
