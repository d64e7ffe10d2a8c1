import { useEffect, useState } from 'react';

import { AdminRepository } from '../start/remoteConfig';

export interface OfferedLanguage {
  /** The language's code. */
  key: string;
  /** Its own name. */
  value: string;
}

/** The operator's languages: the menu tells them, whoever comes by a link asks for them. */
export function useOffered(told?: OfferedLanguage[]): OfferedLanguage[] {
  const [languages, setLanguages] = useState(told ?? []);
  useEffect(() => {
    if (told) return;
    AdminRepository.getAvailableLanguages()
      .then((answer) => Array.isArray(answer) && setLanguages(answer))
      .catch(console.warn);
  }, [told]);
  return told ?? languages;
}
