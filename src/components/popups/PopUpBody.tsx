import { type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { colorsV2 } from '../../core/palette';
import { calcSizeFixed } from '../../core/sizes';
import { TavroText } from '../TavroText';
import { PopUpLink, type PopUpLinkProps } from './PopUpLink';

export interface PopUpBodyProps extends PopUpLinkProps {
  description?: string;
  subDescription?: string;
  boldLine?: string;
  extraDescription?: string;
  textStyle?: StyleProp<TextStyle>;
  /** 1 and 2 are popups without an image, 3 and 4 have one; the even ones can be cancelled. */
  popupType: () => 1 | 2 | 3 | 4;
  PopUpBodyStyle?: StyleProp<ViewStyle>;
  customDOM?: ReactNode;
}

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

export function PopUpBody({
  description,
  subDescription,
  boldLine,
  extraDescription,
  textStyle,
  popupType,
  PopUpBodyStyle,
  customDOM,
  ...link
}: PopUpBodyProps) {
  const [frame, setFrame] = useState(0);
  const [content, setContent] = useState(0);
  const withImage = popupType() > 2;
  const palette = colorsV2();
  const marginTop = withImage ? 0 : 10;

  return (
    <View style={styles.frame} onLayout={(event) => setFrame(heightOf(event))}>
      <ScrollView
        scrollEnabled={content > frame}
        persistentScrollbar
        tabIndex={content > frame ? 0 : undefined}
        style={[styles.scroll, PopUpBodyStyle]}
        contentContainerStyle={styles.centred}
      >
        <View style={[styles.inner, { minHeight: withImage ? content : 140 }]}>
          <View onLayout={(event) => setContent(heightOf(event))}>
            {subDescription ? (
              <TavroText style={[styles.text, textStyle, { color: palette.text, marginTop }]}>
                {subDescription}
              </TavroText>
            ) : null}
            <TavroText
              style={[styles.text, textStyle, { color: palette.text, marginTop, paddingTop: subDescription ? 15 : 0 }]}
            >
              {description}
            </TavroText>
            {link.isHavingWebView && <PopUpLink {...link} />}
            {boldLine ? (
              <TavroText fontWeight={600} style={[styles.text, textStyle, { color: palette.text }]}>
                {boldLine}
              </TavroText>
            ) : null}
            {extraDescription ? (
              <TavroText style={[styles.text, textStyle, { color: palette.text }]}>{extraDescription}</TavroText>
            ) : null}
            {customDOM}
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', flexShrink: 1 },
  scroll: { width: '100%', flexGrow: 0 },
  centred: { alignItems: 'center' },
  inner: { width: Math.min(300, calcSizeFixed(300)) },
  text: { fontSize: 14, letterSpacing: -0.25, lineHeight: 26, textAlign: 'center', paddingHorizontal: '10%' },
});
