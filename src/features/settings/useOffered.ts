import { useEffect, useState } from 'react';

import type { OfferedLanguage } from '../start/adminApi';
import { AdminRepository } from '../start/remoteConfig';

/** The operator's languages: the menu tells them, whoever comes by a link asks for them. */
export function useOffered(told?: OfferedLanguage[]): OfferedLanguage[] {
  const [languages, setLanguages] = useState<OfferedLanguage[]>([]);
  useEffect(() => {
    if (told) return;
    AdminRepository.getAvailableLanguages().then(setLanguages, console.warn);
  }, [told]);
  return told ?? languages;
}
