import { StyleSheet, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { LoadingPicture } from '../../../components/loaders/LoadingPicture';
import { androidFlexDirection } from '../../../core/rtl';
import { lay, light, scan } from '../pictures/identity';
import { ShadePage } from '../ShadePage';
import { useIdentity } from '../useIdentity';
import type { StepParams } from '../useStep';

function Advice({ icon, children }: { icon: string; children: string }) {
  const side = useSide();
  return (
    <View style={[styles.advice, { flexDirection: androidFlexDirection(useLanguage()) }]}>
      <SvgMarkup xml={icon} />
      <TavroText style={[styles.text, side]}>{children}</TavroText>
    </View>
  );
}

/** Explains how newcomers photograph their driving licence and their face. The button opens the identity kit. */
export default function Identity({ params }: { params?: StepParams }) {
  const text = useTexts();
  const { isWaiting, prove } = useIdentity(params);
  if (isWaiting) {
    return (
      <View style={styles.waiting}>
        <View style={styles.plate}>
          <LoadingPicture />
        </View>
      </View>
    );
  }
  return (
    <ShadePage title="onfido_how_to_scan_header" button={text('onfido_how_to_scan_button')} onPress={prove}>
      <View style={styles.panel}>
        <SvgMarkup xml={scan} style={styles.picture} />
      </View>
      <Advice icon={lay}>{text('onfido_how_to_scan_description_1')}</Advice>
      <Advice icon={light}>{text('onfido_how_to_scan_description_2')}</Advice>
    </ShadePage>
  );
}

const WHITE = '#ffffff';

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#31314a' },
  plate: { borderRadius: 24, overflow: 'hidden', backgroundColor: WHITE },
  panel: { alignSelf: 'stretch', alignItems: 'center', padding: 20, borderRadius: 16, backgroundColor: WHITE },
  picture: { maxWidth: '100%' },
  advice: { alignSelf: 'stretch', alignItems: 'center', gap: 16 },
  text: { flex: 1, fontSize: 16, lineHeight: 23, color: WHITE },
});
