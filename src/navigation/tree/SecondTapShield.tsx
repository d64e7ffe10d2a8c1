import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigationRef } from '../service';

/** The second tap of a double tap comes within this time. */
const SECOND_TAP = 400;

/**
 * Lies over a page that has just opened, and catches the second of two quick taps: it was meant for the page before. On
 * a small phone such a tap bought what "Read more" should only have explained.
 */
export function SecondTapShield() {
  const [page, setPage] = useState<string>();
  const [seen, setSeen] = useState<string>();

  useEffect(() => navigationRef.addListener('state', () => setPage(navigationRef.getCurrentRoute()?.key)), []);
  useEffect(() => {
    const timer = setTimeout(() => setSeen(page), SECOND_TAP);
    return () => clearTimeout(timer);
  }, [page]);

  return page !== seen && <View style={StyleSheet.absoluteFill} />;
}
