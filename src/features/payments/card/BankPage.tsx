import { useEffect } from 'react';
import { AppState, StyleSheet } from 'react-native';

import { CloseCross } from '../../../components';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { WebFrame } from '../../../components/outside/WebFrame';
import { askBank, bankPageFailed, bankPageLoaded, closeBankPage } from './attempt';

const loaded = (isLoading: boolean) => {
  if (!isLoading) bankPageLoaded();
};

/** The bank's own page, on which it asks the customer about a new card. */
export function BankPage({ address }: { address: string }) {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && askBank());
    return () => subscription.remove();
  }, []);
  return (
    <SafeAreaView edges={['top']}>
      <CloseCross color="#1f1f68" onPress={closeBankPage} style={styles.cross} />
      <WebFrame address={address} onLoadEnd={loaded} onReturn={askBank} onFailure={bankPageFailed} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ cross: { alignSelf: 'flex-end', padding: 15 } });
