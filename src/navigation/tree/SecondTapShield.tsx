import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigationRef } from '../service';

/** People who tap twice do so within this time. */
const SECOND_TAP = 400;

/**
 * Lies over a page that has just opened. Nobody has read it yet: a second tap is meant for what stood there before, and
 * on a small phone it bought what "Read more" only wanted to tell about.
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
