import type { ReactNode } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

import { IS_IOS, isRtl } from '../core/rtl';
import { bundleId } from '../platform/device';
import { Spoken } from './Spoken';
import { boldSpan } from './text/boldSpan';
import { type FontWeight, fontFamily } from './text/fontFamily';
import { TranslationKey, useTranslationKeys } from './text/translationKeys';
import { useLanguage } from './text/useLanguage';

export interface TavroTextProps extends TextProps {
  children?: ReactNode;
  /**
   * 400, "600" or "regular", "semi", "bold". Don't put a weight into `style`: it doesn't choose the font, and a bold
   * one makes Android take the system's font.
   */
  fontWeight?: FontWeight;
}

/** Every text of the app: the language's font and writing direction, at the size it was designed in. */
export function TavroText({ children, fontWeight, style, ...rest }: TavroTextProps) {
  const language = useLanguage();
  const showsKeys = useTranslationKeys();
  const direction = isRtl(language) ? styles.rtl : styles.ltr;
  const font = { fontFamily: fontFamily(language, fontWeight) };
  const span = !showsKeys && typeof children === 'string' ? boldSpan(children) : undefined;

  return (
    <Text
      allowFontScaling={false}
      maxFontSizeMultiplier={1}
      accessibilityRole={rest.onPress ? 'button' : undefined}
      {...rest}
      style={showsKeys || span ? [font, styles.base, style, direction] : [font, styles.base, direction, style]}
    >
      {showsKeys && <TranslationKey text={children} />}
      {span && (
        <>
          {span[0]}
          <Text style={{ fontFamily: StyleSheet.flatten(style)?.fontFamily ?? fontFamily(language, 'bold') }}>
            {span[1]}
          </Text>
          {span[2]}
        </>
      )}
      {!showsKeys && !span && children}
      {/* iPhones know no live regions. */}
      {IS_IOS && rest.accessibilityLiveRegion && typeof children === 'string' && <Spoken text={children} />}
    </Text>
  );
}

const styles = StyleSheet.create({
  base: {
    fontSize: 13,
    letterSpacing: -0.26,
    textAlign: 'left',
    color: bundleId === 'com.mirvo.QuarVel' ? '#003b89' : '#1f1f68',
  },
  ltr: { writingDirection: 'ltr' },
  rtl: { writingDirection: 'rtl' },
});
