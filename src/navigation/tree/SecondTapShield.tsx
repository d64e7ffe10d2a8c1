import { useEffect, useState } from 'react';

import { TapShield } from '../../components/TapShield';
import { navigationRef } from '../service';

/**
 * Lies over a page that has just opened, and catches the second of two quick taps: it was meant for the page before. On
 * a small phone such a tap bought what "Read more" should only have explained.
 */
export function SecondTapShield() {
  const [page, setPage] = useState<string>();
  useEffect(() => navigationRef.addListener('state', () => setPage(navigationRef.getCurrentRoute()?.key)), []);
  return <TapShield over={page} />;
}
