import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { TavroText, useLanguage } from '../../components';
import { isCity } from '../../core/editions';
import { isRtl } from '../../core/rtl';

const colors = isCity ? (['#abe180', '#8ac759'] as const) : (['#83a6ff', '#5a78ff'] as const);

/** Marks the first or the second step. */
export function StepMarker({ step, label }: { step: 1 | 2; label: string }) {
  const rtl = isRtl(useLanguage());
  const current = (
    <LinearGradient key="current" colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.current}>
      <TavroText fontWeight={700} style={styles.label}>
        {label}
      </TavroText>
    </LinearGradient>
  );
  const other = (
    <View key="other" style={styles.other}>
      <TavroText style={styles.label}>{step === 1 ? '2' : '1'}</TavroText>
    </View>
  );
  return (
    <View style={[styles.row, { flexDirection: rtl ? 'row-reverse' : 'row' }]}>
      {step === 1 ? [current, other] : [other, current]}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', gap: 10 },
  current: { minWidth: 80, height: 30, paddingHorizontal: 16, borderRadius: 15, justifyContent: 'center' },
  other: { width: 44, height: 30, borderRadius: 15, justifyContent: 'center', backgroundColor: '#c5cee0' },
  label: { fontSize: 13, color: '#171741', textAlign: 'center' },
});
