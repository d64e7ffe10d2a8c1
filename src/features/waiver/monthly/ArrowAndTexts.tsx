import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage, useSide, useTexts, WebLink } from '../../../components';
import { androidFlexDirection, isRtl } from '../../../core/rtl';
import { generalIcons } from '../../../icons';
import { chevronColor, linkColor, type Page } from './looks';

function Row({ children }: { children: ReactNode }) {
  const language = useLanguage();
  const arrow = isRtl(language) ? generalIcons.leftArrow : generalIcons.rightArrow;
  return (
    <View style={[styles.row, { flexDirection: androidFlexDirection(language) }]}>
      <View style={styles.arrow}>
        <SvgMarkup xml={arrow(chevronColor)} />
      </View>
      {children}
    </View>
  );
}

/** What the cover is worth, and where to read more. */
export function ArrowAndTexts({ page }: { page: Page }) {
  const text = useTexts();
  const side = useSide();
  const before = text(`monthly_waiver_${page}_description`);
  return (
    <View style={styles.rows}>
      <Row>
        <TavroText style={[styles.text, side]}>
          {!!before && <TavroText style={[styles.inner, styles.struck]}>{before}</TavroText>}
          {` ${text(`monthly_waiver_${page}_description1`)}`}
        </TavroText>
      </Row>
      <Row>
        <TavroText style={[styles.text, side]}>{text(`monthly_waiver_${page}_description2`)}</TavroText>
      </Row>
      <Row>
        <TavroText style={[styles.text, side]}>{text(`monthly_waiver_${page}_description3`)}</TavroText>
      </Row>
      <Row>
        <WebLink
          text={text(`monthly_waiver_${page}_webview_more_info`)}
          link={text(`monthly_waiver_${page === 'offer' ? 'offer' : 'covered'}_webview_link`)}
          title={text('monthly_waiver_webview_header')}
          style={[styles.text, side, styles.link]}
        />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { width: '100%', gap: 10 },
  row: { gap: 10 },
  arrow: { height: 22, justifyContent: 'center', transform: [{ scale: 0.6 }] },
  text: { flex: 1, fontSize: 15, lineHeight: 22 },
  inner: { fontSize: 15 },
  struck: { textDecorationLine: 'line-through' },
  // Room for a thumb, without pushing the rows apart.
  link: { paddingVertical: 9, marginVertical: -9, color: linkColor },
});
