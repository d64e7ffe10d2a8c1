import { StyleSheet } from 'react-native';

import { TavroText } from '../../components';
import { ink } from '../../core/ink';
import { Actions } from '../../navigation/service';

interface TermsLinkProps {
  text: string;
  link: string;
  /** Of the page that opens. */
  title: string;
}

export const TermsLink = ({ text, link, title }: TermsLinkProps) => (
  <TavroText
    accessibilityRole="link"
    onPress={() => Actions.webViewPage({ link, title, onBackPressed: Actions.pop })}
    style={styles.link}
  >
    {text}
  </TavroText>
);

const styles = StyleSheet.create({
  link: { paddingVertical: 12, fontSize: 14, color: ink.link, textAlign: 'center', textDecorationLine: 'underline' },
});
