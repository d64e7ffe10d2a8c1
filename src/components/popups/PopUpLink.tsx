import { StyleSheet } from 'react-native';

import { navigate, pop } from '../../navigation/service';
import { TavroText } from '../TavroText';

export interface PopUpLinkProps {
  isHavingWebView?: boolean;
  webViewLink?: string;
  webViewTitle?: string;
  webViewButtonText?: string;
  webViewButtonTextColor?: string;
  /** Runs when the page opens, to hide the popup, and again when the customer comes back. */
  onPressInside?: () => void;
}

/** A text in a popup that opens a web page over it. */
export function PopUpLink({
  webViewLink,
  webViewTitle,
  webViewButtonText,
  webViewButtonTextColor,
  onPressInside,
}: PopUpLinkProps) {
  const openInWebView = () => {
    navigate('webViewPage', {
      link: webViewLink,
      title: webViewTitle,
      onBackPressed: () => {
        pop();
        onPressInside?.();
      },
    });
    onPressInside?.();
  };

  return (
    <TavroText
      accessibilityRole="link"
      onPress={openInWebView}
      style={[styles.link, { color: webViewButtonTextColor }]}
    >
      {webViewButtonText}
    </TavroText>
  );
}

/** Room above and below the line, so that a thumb hits it. */
const ROOM = 8;

const styles = StyleSheet.create({
  link: {
    fontSize: 14,
    letterSpacing: -0.25,
    lineHeight: 26,
    textAlign: 'center',
    paddingHorizontal: '10%',
    paddingVertical: ROOM,
    marginVertical: -ROOM,
    textDecorationLine: 'underline',
  },
});
