import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { onShouldStartLoadWithRequest, originWhitelist } from './linkFilter';

export interface WebFrameProps {
  address: string;
  title?: string;
  /** Hears the end of each load, and whether the page loads on. */
  onLoadEnd: (isLoading: boolean) => void;
}

/** A web page inside the app. */
export const WebFrame = ({ address, onLoadEnd }: WebFrameProps) => (
  <WebView
    testID="webPage"
    source={{ uri: address }}
    originWhitelist={originWhitelist}
    onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
    onLoadEnd={({ nativeEvent }) => onLoadEnd(nativeEvent.loading)}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
