import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The second tap of a double tap comes within this time. */
const SECOND_TAP = 400;

/** Lies over what has just opened, as `over` names it, and catches the second of two quick taps. */
export function TapShield({ over }: { over?: string | number }) {
  const [seen, setSeen] = useState(over);
  useEffect(() => {
    const timer = setTimeout(() => setSeen(over), SECOND_TAP);
    return () => clearTimeout(timer);
  }, [over]);
  // Phones leave out a view that has nothing but a place, and taps would go through.
  return over !== seen && <View pointerEvents="box-only" style={StyleSheet.absoluteFill} />;
}
