import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { ink } from '../../core/ink';
import { Actions, pop } from '../../navigation/service';
import { TavroText } from '../TavroText';

interface WebLinkProps {
  text: string;
  /** The page's address. Without one the text can't be pressed. */
  link?: string;
  /** The title over the page: a translation key, or a plain text. */
  title: string;
  style?: StyleProp<TextStyle>;
}

/** A text that opens a web page under the app's own header. */
export const WebLink = ({ text, link, title, style }: WebLinkProps) =>
  link ? (
    <TavroText
      accessibilityRole="link"
      onPress={() => Actions.webViewPage({ link, title, onBackPressed: pop })}
      style={[styles.link, style]}
    >
      {text}
    </TavroText>
  ) : null;

const styles = StyleSheet.create({
  link: { paddingVertical: 12, fontSize: 14, color: ink.link, textAlign: 'center', textDecorationLine: 'underline' },
});
