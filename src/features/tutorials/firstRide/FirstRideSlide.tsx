import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { SvgMarkup, TavroText, useTexts } from '../../../components';
import { conf } from '../../../core/editions';
import { hp } from '../../../core/sizes';
import { legacyIcons } from '../../../icons';
import { useIsHeb } from '../useIsHeb';
import { rules, type FirstRideSlideRow } from './slides';

const PICTURE = hp(44);
/** The size of the pictures, so that all rules are in sight on small phones too. */
const BADGE = Math.min(60, hp(7.4));
const BETWEEN = Math.min(12, hp(1.5));
const SIGN = Math.min(78, hp(9.6));

export function FirstRideSlide({ picture, pictureHE = picture, lines, sign, hasRules }: FirstRideSlideRow) {
  const text = useTexts();
  const isHeb = useIsHeb();
  const shown = isHeb ? pictureHE : picture;
  return (
    <View style={[styles.slide, hasRules && styles.list]}>
      {shown && (
        <View style={[styles.frame, pictureHE !== picture && { backgroundColor: conf.colors.primary }]}>
          <SvgXml xml={shown} width="100%" height={PICTURE} />
        </View>
      )}
      {lines.map(([key, look, fallback]) => (
        <Fragment key={key}>
          <TavroText fontWeight={look === 'bold' ? 'bold' : 'regular'} style={[styles.text, styles[look]]}>
            {text(key, fallback)}
          </TavroText>
          {look === 'bold' && (
            <View style={styles.sign}>
              {sign ? <SvgXml xml={sign} height={SIGN} /> : <SvgMarkup xml={legacyIcons.pinkLine()} />}
            </View>
          )}
        </Fragment>
      ))}
      {hasRules &&
        rules.map(([icon, key]) => (
          <View key={key} style={[styles.rule, { flexDirection: isHeb ? 'row-reverse' : 'row' }]}>
            <SvgXml xml={icon} width={BADGE} height={BADGE} />
            <TavroText style={[styles.ruleText, { textAlign: isHeb ? 'right' : 'left' }]}>{text(key)}</TavroText>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { height: '80%' },
  list: { paddingTop: hp(7) },
  frame: { borderBottomLeftRadius: 40, borderBottomRightRadius: 40, overflow: 'hidden', marginBottom: 20 },
  text: { textAlign: 'center', paddingHorizontal: 24 },
  plain: { fontSize: 18, lineHeight: 30 },
  bold: { fontSize: 22, lineHeight: 34 },
  small: { fontSize: 15, lineHeight: 23, marginTop: 10 },
  sign: { alignItems: 'center', marginTop: 4 },
  rule: { alignItems: 'center', gap: 14, paddingHorizontal: 30, marginTop: BETWEEN },
  ruleText: { flex: 1, fontSize: 15 },
});
