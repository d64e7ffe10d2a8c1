import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

import { SceneHeader, TextInput, useTexts } from '../../../components';
import { WideButton } from '../../../components/buttons/WideButton';
import { TavroText } from '../../../components/TavroText';
import { conf } from '../../../core/editions';
import { colorsV2 } from '../../../core/palette';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { showErrorMessage } from '../scanFlags';
import { useVehicleCode } from '../useVehicleCode';

/** For vehicles whose code can't be read, and phones without a camera. */
export default function TypeVehicleCode() {
  const text = useTexts();
  const [code, setCode] = useState('');
  const dispatch = useAppDispatch();
  const { isLoading, qrErrorMessage } = useAppSelector(({ unlockVehicle }) => unlockVehicle);
  const { submit, isUnlocking } = useVehicleCode(false);
  const send = () => void submit(code.trim());
  useEffect(() => {
    dispatch(showErrorMessage(null));
  }, [dispatch, code]);
  const hint = text('scan_bike_qr_insert_code_v2_explenation');
  return (
    <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.page}>
      <SceneHeader title="scan_bike_qr_insert_code_v2" onPress={() => Actions.pop()} />
      <View style={styles.content}>
        <TavroText style={styles.hint}>{hint}</TavroText>
        <TextInput
          accessibilityLabel={hint}
          autoFocus
          autoCorrect={false}
          autoCapitalize="characters"
          value={code}
          onChangeText={setCode}
          onSubmitEditing={send}
          style={styles.field}
        />
        <TavroText accessibilityLiveRegion="polite" style={[styles.hint, { color: colorsV2().secondary }]}>
          {qrErrorMessage}
        </TavroText>
      </View>
      <WideButton
        text={text(isUnlocking ? 'driving_unlock_doors' : 'insert_code_find_vehicle')}
        color={conf.colors.button}
        disabled={!code.trim()}
        isLoading={isLoading}
        onPress={send}
        style={styles.button}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { flex: 1, padding: 24, gap: 24 },
  hint: { fontSize: 16, textAlign: 'center', color: conf.colors.textColor },
  field: { height: 56, fontSize: 22, textAlign: 'center', borderWidth: 1, borderRadius: 16, borderColor: '#d6d9e0' },
  button: { height: 56, alignSelf: 'center', marginBottom: 30 },
});
