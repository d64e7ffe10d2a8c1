import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { conf } from '../../core/editions';
import { Button } from '../Button';
import { TavroText } from '../TavroText';
import { useLabels } from '../text/labels';
import type { Loading } from './useLoading';

/** Says that something couldn't be loaded, and offers another try. */
export function LoadFailure({ text, onRetry }: { text?: string; onRetry: () => void }) {
  const label = useLabels();
  return (
    <View style={styles.failure}>
      <TavroText style={styles.text}>{text ?? label('notLoaded')}</TavroText>
      <Button onPress={onRetry} buttonStyle={styles.again} textStyle={styles.againText}>
        {label('again')}
      </Button>
    </View>
  );
}

interface LoadedProps {
  /** What `useLoading` returns. */
  loading: Loading;
  children: ReactNode;
}

/** Shows what a page loads when it opens: a spinner, then the content, or an offer to try again. */
export function Loaded({ loading: { state, again }, children }: LoadedProps) {
  if (state === 'loading') return <ActivityIndicator size="large" color={conf.colors.primary} style={styles.coming} />;
  return state === 'failed' ? <LoadFailure onRetry={again} /> : children;
}

const styles = StyleSheet.create({
  coming: { padding: 32 },
  failure: { padding: 32, alignItems: 'center', gap: 12 },
  text: { textAlign: 'center' },
  again: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
  againText: { fontSize: 15, textDecorationLine: 'underline' },
});
