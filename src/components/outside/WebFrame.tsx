import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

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

/** A web page inside the app. */
export const WebFrame = ({ address, onLoadEnd, isFresh, onReturn, onFailure }: WebFrameProps) => (
  <WebView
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
    onLoadEnd={({ nativeEvent }) => onLoadEnd(nativeEvent.loading)}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
