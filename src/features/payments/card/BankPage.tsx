import { useEffect } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseCross } from '../../../components';
import { WebFrame } from '../../../components/outside/WebFrame';
import { askBank, bankPageFailed, bankPageLoaded, closeBankPage } from './attempt';

const loaded = (isLoading: boolean) => {
  if (!isLoading) bankPageLoaded();
};

/** The page on which the bank asks the customer about a new card. */
export function BankPage({ address }: { address: string }) {
  const { top } = useSafeAreaInsets();
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && askBank());
    return () => subscription.remove();
  }, []);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <CloseCross color="#1f1f68" onPress={closeBankPage} style={styles.cross} />
      <WebFrame address={address} onLoadEnd={loaded} onReturn={askBank} onFailure={bankPageFailed} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  cross: { alignSelf: 'flex-end', padding: 15 },
});
