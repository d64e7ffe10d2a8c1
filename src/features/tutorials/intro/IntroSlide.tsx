import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { TavroText, useTexts } from '../../../components';
import { conf } from '../../../core/editions';
import { calcSizeFixed } from '../../../core/sizes';
import { SIZE } from '../pictures/intro';
import { useImageHeight } from '../useImageHeight';
import { useIsHeb } from '../useIsHeb';
import type { IntroSlideRow } from './slides';

export function IntroSlide({ picture, pictureHE, lines }: IntroSlideRow) {
  const text = useTexts();
  const isHeb = useIsHeb();
  const height = useImageHeight(SIZE);
  return (
    <View style={styles.slide}>
      <View style={[styles.frame, { height, backgroundColor: conf.colors.primary }]}>
        <SvgXml xml={isHeb ? pictureHE : picture} width="100%" height={height} />
      </View>
      {lines.map(([key, isBold]) => (
        <TavroText key={key} fontWeight={isBold ? 'bold' : 'regular'} style={[styles.text, isBold && styles.bold]}>
          {text(key)}
        </TavroText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { height: '85%' },
  frame: { borderBottomLeftRadius: 40, borderBottomRightRadius: 40, overflow: 'hidden', marginBottom: 20 },
  text: { fontSize: 18, lineHeight: 30, textAlign: 'center', paddingHorizontal: 12 },
  // On narrow phones the line gets smaller letters instead of a second line.
  bold: { fontSize: Math.min(calcSizeFixed(22), 22), lineHeight: 34 },
});
