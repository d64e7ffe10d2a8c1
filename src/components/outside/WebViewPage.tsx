import { useEffect } from 'react';

import { platformName } from '../../platform/device';
import { SceneHeader } from '../header/SceneHeader';
import { Loader } from '../loaders/Loader';
import { useTexts } from '../text/useTexts';
import { usePageLoading } from './usePageLoading';
import { WebFrame } from './WebFrame';

interface WebViewPageParams {
  link?: string;
  /** A translation key or a plain text. */
  title?: string;
  onBackPressed?: () => void;
  /** Measures the time from the customer's press until the page is first drawn. */
  trace?: { stop: () => unknown };
}

const START_PAGE = 'about:blank';
const DOCUMENT_VIEWER = 'https://docs.google.com/gview?embedded=true&url=';

function addressOf(link?: string) {
  if (!link) return START_PAGE;
  return platformName === 'android' && link.endsWith('.pdf') ? DOCUMENT_VIEWER + link : link;
}

/** A web page under the app's own header. */
export default function WebViewPage({ params = {} }: { params?: WebViewPageParams }) {
  const { link, title, onBackPressed, trace } = params;
  const [isLoading, setLoading] = usePageLoading();
  const text = useTexts();

  useEffect(() => {
    trace?.stop();
    // The trace ends with the first draw.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <>
      <SceneHeader title={title} onPress={onBackPressed} />
      <WebFrame address={addressOf(link)} title={title && text(title, title)} onLoadEnd={setLoading} />
      <Loader visible={isLoading} />
    </>
  );
}
