import { useEffect, useState } from 'react';

import type { OfferedLanguage } from '../start/adminApi';
import { AdminRepository } from '../start/remoteConfig';

/**
 * The languages that the operator offers. The menu passes them on. When a link has opened the page, they are loaded
 * here.
 */
export function useOffered(told?: OfferedLanguage[]): OfferedLanguage[] {
  const [languages, setLanguages] = useState<OfferedLanguage[]>([]);
  useEffect(() => {
    if (told) return;
    AdminRepository.getAvailableLanguages().then(setLanguages, console.warn);
  }, [told]);
  return told ?? languages;
}
