import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SceneHeader, SvgMarkup, TavroText, useLanguage, useSide, useTexts, WideButton } from '../../../components';
import { LoadingPicture } from '../../../components/loaders/LoadingPicture';
import { androidFlexDirection } from '../../../core/rtl';
import { lightHeader } from '../../../navigation/tree/headers';
import { lay, light, scan } from '../pictures/identity';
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

/** How to photograph the driving licence and oneself; the button begins. */
export default function Identity({ params }: { params?: StepParams }) {
  const text = useTexts();
  const { bottom } = useSafeAreaInsets();
  const { isWaiting, prove } = useIdentity(params);
  if (isWaiting) {
    return (
      <View style={[styles.page, styles.waiting]}>
        <View style={styles.plate}>
          <LoadingPicture />
        </View>
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <SceneHeader
        title="onfido_how_to_scan_header"
        containerStyle={styles.band}
        titleStyle={styles.title}
        iconColor={WHITE}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.panel}>
          <SvgMarkup xml={scan} style={styles.picture} />
        </View>
        <Advice icon={lay}>{text('onfido_how_to_scan_description_1')}</Advice>
        <Advice icon={light}>{text('onfido_how_to_scan_description_2')}</Advice>
      </ScrollView>
      <WideButton
        isOnce
        text={text('onfido_how_to_scan_button')}
        color={WHITE}
        onPress={prove}
        style={[styles.button, { marginBottom: bottom + 16 }]}
      />
    </View>
  );
}

const WHITE = '#ffffff';
const GROUND = '#31314a';
const BAND = '#1f1f36';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: GROUND },
  waiting: { alignItems: 'center', justifyContent: 'center' },
  plate: { borderRadius: 24, overflow: 'hidden', backgroundColor: WHITE },
  band: { ...lightHeader.containerStyle, backgroundColor: BAND },
  title: { ...lightHeader.titleStyle, color: WHITE },
  content: { flexGrow: 1, justifyContent: 'center', gap: 20, padding: 24 },
  panel: { alignItems: 'center', padding: 20, borderRadius: 16, backgroundColor: WHITE },
  picture: { maxWidth: '100%' },
  advice: { alignItems: 'center', gap: 16 },
  text: { flex: 1, fontSize: 16, lineHeight: 23, color: WHITE },
  button: { height: 54, width: 'auto', marginHorizontal: 24, marginTop: 8 },
});
