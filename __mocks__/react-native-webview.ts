import { View } from 'react-native';

/** Tests have no web view: a plain box takes its properties. */
export const WebView = View;
