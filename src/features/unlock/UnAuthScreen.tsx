import { StyleSheet, View } from 'react-native';

import { TavroText, useTexts, WideButton } from '../../components';
import { conf } from '../../core/editions';
import { openSettings } from '../../platform/openers';
import { KeypadButton } from './KeypadButton';

/** In the scanner's place while the app may not use the camera: codes can be typed as well. */
export function UnAuthScreen({ isUnlocking }: { isUnlocking: boolean }) {
  const text = useTexts();
  return (
    <View style={styles.page}>
      <View style={styles.part}>
        <TavroText fontWeight="bold" accessibilityRole="header" style={styles.title}>
          {text('camera_not_authorised')}
        </TavroText>
        <TavroText style={styles.text}>{text('enable_settings')}</TavroText>
        <WideButton
          text={text('go_to_settings')}
          color={conf.colors.button}
          onPress={() => void openSettings()}
          style={styles.settings}
        />
      </View>
      <View style={styles.part}>
        <TavroText style={styles.text}>{text('scan_bike_qr_insert_code_v2_explenation')}</TavroText>
        <KeypadButton isUnlocking={isUnlocking} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: 32, backgroundColor: '#0c0c14' },
  part: { alignItems: 'center', gap: 20 },
  title: { fontSize: 22, color: 'white', textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 23, color: 'white', textAlign: 'center' },
  settings: { height: 54 },
});
