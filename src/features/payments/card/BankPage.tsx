import { useCallback, useEffect } from 'react';
import { AppState, StyleSheet } from 'react-native';

import { CloseCross } from '../../../components';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { Spinner } from '../../../components/loaders/Spinner';
import { usePageLoading } from '../../../components/outside/usePageLoading';
import { WebFrame } from '../../../components/outside/WebFrame';
import { conf } from '../../../core/editions';
import { useAppSelector } from '../../../store';
import { askBank, bankPageFailed, bankPageLoaded, closeBankPage } from './attempt';

/** The bank's own page, on which it asks the customer about a new card. */
export function BankPage({ address }: { address: string }) {
  const color = useAppSelector(({ admin }) => admin.settings?.registrationColors?.primary ?? conf.colors.primary);
  const [isLoading, setLoading] = usePageLoading();
  const loaded = useCallback(
    (isOnItsWay: boolean) => {
      setLoading(isOnItsWay);
      if (!isOnItsWay) bankPageLoaded();
    },
    [setLoading],
  );
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && askBank());
    return () => subscription.remove();
  }, []);
  return (
    <SafeAreaView edges={['top']}>
      <CloseCross color="#1f1f68" onPress={closeBankPage} style={styles.cross} />
      <WebFrame address={address} onLoadEnd={loaded} onReturn={askBank} onFailure={bankPageFailed} />
      {isLoading && <Spinner size="large" color={color} style={styles.spinner} />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  cross: { alignSelf: 'flex-end', padding: 15 },
  // The cross stays in reach while the page is on its way.
  spinner: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
