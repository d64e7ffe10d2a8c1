import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { IS_IOS } from '../../core/rtl';
import { LoadFailure } from '../loaders/Loaded';
import { isReturn, onShouldStartLoadWithRequest, originWhitelist } from './linkFilter';

export interface WebFrameProps {
  address: string;
  title?: string;
  /** Called at the end of each load, with whether the page loads on. */
  onLoadEnd: (isLoading: boolean) => void;
  /** Called when the page ends by leading back to the app. */
  onReturn?: () => void;
  /** Loads the page anew each time, past the cache. */
  isFresh?: boolean;
  /** Called when the server has no such page. */
  onFailure?: () => void;
}

/** How often an empty page is loaded again: on Android the viewer of documents sometimes answers with one. */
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
      // iPhones don't call the function below for addresses that aren't listed here, and open only applications that
      // the build names.
      originWhitelist={onReturn ? ['*'] : originWhitelist}
      onShouldStartLoadWithRequest={(request) => {
        if (!onReturn || !isReturn(request.url)) return onShouldStartLoadWithRequest(request);
        onReturn();
        return false;
      }}
      // Android would draw a second window nowhere.
      setSupportMultipleWindows={!onReturn}
      onHttpError={onFailure}
      // Phones end a page that is out of sight when they need its memory, as while the bank's own app is open.
      onContentProcessDidTerminate={again}
      onRenderProcessGone={again}
      onLoadEnd={({ nativeEvent: { loading, title } }) => {
        if (!IS_IOS && !onReturn && title === '' && visit < MOST_BLANKS) again();
        else onLoadEnd(loading);
      }}
      // Android may tell of the end while parts of the page are still on their way. That these have come, it tells only
      // here.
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
