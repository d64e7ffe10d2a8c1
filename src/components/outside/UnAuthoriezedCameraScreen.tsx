import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { conf } from '../../core/editions';
import { IS_IOS } from '../../core/rtl';
import { legacyIcons } from '../../icons';
import { Actions } from '../../navigation/service';
import { openSettings } from '../../platform/openers';
import { setStatusBar } from '../../platform/statusBar';
import { useAppSelector } from '../../store';
import { IconButton } from '../buttons/IconButton';
import { TavroText } from '../TavroText';
import { useLabels } from '../text/labels';
import { useTexts } from '../text/useTexts';

/** Shown in place of a camera that the app may not use. */
export function UnAuthoriezedCameraScreen({ endRide = false }: { endRide?: boolean }) {
  const ride = useAppSelector((state) => state.tavroStateManager.tavroState[0]);
  const text = useTexts();
  const label = useLabels();

  useEffect(() => {
    setStatusBar(IS_IOS ? { content: 'dark' } : { content: 'dark', background: '#ffffff' });
  });

  const back = () => {
    if (endRide) Actions.rateTheTrip({ reservationId: ride?.reservationId, projectId: ride?.projectId });
    else Actions.pop();
  };

  return (
    <View style={styles.page}>
      <IconButton name="back" xml={legacyIcons.arrowLeft(conf.colors.textColor)} onPress={back} style={styles.back} />
      <TavroText style={styles.message}>{text('camera_not_authorized')}</TavroText>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={text('open_settings', label('settings'))}
        onPress={() => openSettings()}
        style={[styles.button, { backgroundColor: conf.colors.button }]}
      >
        <TavroText style={styles.buttonText}>{text('open_settings')}</TavroText>
      </TouchableOpacity>
    </View>
  );
}

/** Room around the arrow, so that a thumb hits it. */
const ROOM = 14;

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  back: { position: 'absolute', left: 40 - ROOM, top: 60 - ROOM, padding: ROOM },
  message: { fontSize: 18, textAlign: 'center', paddingHorizontal: 30 },
  button: { width: 150, height: 60, marginTop: 60, borderRadius: 10, justifyContent: 'center', alignItems: 'center' },
  buttonText: { fontSize: 18, color: 'white', textAlign: 'center' },
});
