import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SvgMarkup, TavroButton, TavroText } from '../../../components';
import { Actions } from '../../../navigation/service';
import * as storage from '../../../platform/storage';
import { useAppSelector } from '../../../store';
import { requestBLEPermission } from '../../permissions/bluetoothPermission';
import { BLE_EXPLAINED } from '../../permissions/permissionManager';
import { phonePictures } from '../phonePictures';
import { pictures } from '../sheet/pictures';

const texts = {
  pre_ble_permission_title: 'You will receive a Bluetooth access confirmation message on your device',
  pre_ble_permission_description:
    'This will allow you to operate the vehicle with ease. Click Allow and let the magic happen',
  pre_ble_permission_button: 'Continue',
};

/** Explains the question that the system is about to ask. The customer goes on whatever the answer is. */
export default function PreBlePermission({ params }: { params?: { reservationId?: number } }) {
  const translations = useAppSelector((state) => state.admin.translations);
  const text = (key: keyof typeof texts) => translations?.[key] ?? texts[key];
  const { top, bottom } = useSafeAreaInsets();

  const ask = () => {
    storage.setItem(BLE_EXPLAINED, 'true').catch(console.warn);
    const goOn = () => Actions.damageReport(params);
    void requestBLEPermission({ onGranted: goOn, onDenied: goOn, onBlocked: goOn, onError: goOn });
  };

  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <ScrollView
        tabIndex={0}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: top + 50 }]}
      >
        <SvgMarkup xml={pictures.Bluetooth} />
        <TavroText fontWeight="semi" accessibilityRole="header" style={styles.title}>
          {text('pre_ble_permission_title')}
        </TavroText>
        <TavroText style={styles.description}>{text('pre_ble_permission_description')}</TavroText>
        <SvgMarkup xml={phonePictures.permission} />
      </ScrollView>
      <TavroButton buttonText={text('pre_ble_permission_button')} handleSubmitPress={ask} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: 'center', paddingHorizontal: 24, paddingBottom: 16 },
  title: { fontSize: 24, textAlign: 'center', marginTop: 16 },
  description: { fontSize: 14, textAlign: 'center', marginVertical: 12 },
});
