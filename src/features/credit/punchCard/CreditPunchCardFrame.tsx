import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from './looks';

interface CreditPunchCardFrameProps {
  isFreeRide?: boolean;
  children: ReactNode;
}

const SIDEWAYS = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** The frame of the card, which gets a colourful rim when the next ride is free. */
export const CreditPunchCardFrame = ({ isFreeRide = false, children }: CreditPunchCardFrameProps) => {
  const panel = <View style={styles.panel}>{children}</View>;
  if (!isFreeRide) return panel;
  return (
    <LinearGradient colors={colors} {...SIDEWAYS} style={styles.rim}>
      {panel}
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  rim: { padding: 3, borderRadius: 16 },
  panel: { padding: 16, gap: 8, borderRadius: 14, backgroundColor: 'white' },
});
