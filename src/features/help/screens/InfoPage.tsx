import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { SceneHeader, useTexts } from '../../../components';
import { Spinner } from '../../../components/loaders/Spinner';
import { usePageLoading } from '../../../components/outside/usePageLoading';
import { WebFrame } from '../../../components/outside/WebFrame';
import { colorsV2 } from '../../../core/palette';
import { pop } from '../../../navigation/service';
import { backActions } from '../../../navigation/tree/backActions';
import { useAppSelector } from '../../../store';
import { addressOf, type WebPage } from '../webPages';

interface InfoPageParams {
  /** Which page it is. The route table sets this. */
  page?: WebPage;
  gotFromMenu?: boolean;
  /** Measures the time from the customer's press until the page is first drawn. */
  trace?: { stop: () => unknown } | null;
}

/** One of the operator's own web pages. */
export default function InfoPage({ params = {} }: { params?: InfoPageParams }) {
  const { page = 'faq', gotFromMenu, trace } = params;
  const text = useTexts();
  const address = useAppSelector((state) => addressOf(page, state));
  const [isLoading, setLoading] = usePageLoading();

  useEffect(() => {
    trace?.stop();
    // The trace ends with the first draw.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <>
      {page === 'faq' && (
        <SceneHeader title="faq_search_header_title" onPress={() => (gotFromMenu ? backActions.menu(params) : pop())} />
      )}
      {address ? (
        <View style={styles.frame}>
          <WebFrame
            address={address}
            title={text('faq_search_header_title')}
            isFresh={page === 'aboutUs'}
            onLoadEnd={setLoading}
          />
          {isLoading && (
            <View style={styles.coming}>
              <Spinner size="large" color={colorsV2().primary} />
            </View>
          )}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, marginHorizontal: 10 },
  coming: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
