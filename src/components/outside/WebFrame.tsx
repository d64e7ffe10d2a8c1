import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { IS_IOS } from '../../core/rtl';
import { LoadFailure } from '../loaders/Loaded';
import { isReturn, onShouldStartLoadWithRequest, originWhitelist } from './linkFilter';

export interface WebFrameProps {
  address: string;
  title?: string;
  /** Hears the end of each load, and whether the page loads on. */
  onLoadEnd: (isLoading: boolean) => void;
  /** For a page that ends by leading back to the app. */
  onReturn?: () => void;
  /** Loads the page anew each time. */
  isFresh?: boolean;
  /** Hears that the server has no such page. */
  onFailure?: () => void;
}

/** On Android the viewer of documents now and then answers with an empty page. So often it is asked again. */
const MOST_BLANKS = 3;

/** A web page inside the app. */
export function WebFrame({ address, onLoadEnd, isFresh, onReturn, onFailure }: WebFrameProps) {
  const [visit, setVisit] = useState(0);
  const again = () => {
    onLoadEnd(true);
    setVisit(visit + 1);
  };
  return (
    <WebView
      key={visit}
      testID="webPage"
      source={{ uri: address }}
      cacheEnabled={!isFresh}
      // iPhones ask nobody about an address that isn't listed, and open only applications that the build names.
      originWhitelist={onReturn ? ['*'] : originWhitelist}
      onShouldStartLoadWithRequest={(request) => {
        if (!onReturn || !isReturn(request.url)) return onShouldStartLoadWithRequest(request);
        onReturn();
        return false;
      }}
      // Android draws a second window nowhere.
      setSupportMultipleWindows={!onReturn}
      onHttpError={onFailure}
      // Phones end a page that is out of sight when they need its memory, as while the bank's own app is open.
      onContentProcessDidTerminate={again}
      onRenderProcessGone={again}
      onLoadEnd={({ nativeEvent: { loading, title } }) => {
        if (!IS_IOS && !onReturn && title === '' && visit < MOST_BLANKS) again();
        else onLoadEnd(loading);
      }}
      // Android may tell of the end while parts of a page still come. That those are there, it tells only here.
      onLoadProgress={({ nativeEvent: { progress } }) => {
        if (!IS_IOS && progress === 1) onLoadEnd(false);
      }}
      renderError={() => (
        <View style={styles.failure}>
          <LoadFailure onRetry={again} />
        </View>
      )}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  failure: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: 'white' },
});
