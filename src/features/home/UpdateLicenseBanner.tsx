import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { TavroText, useTexts } from '../../components';
import { ink } from '../../core/ink';
import { useAppDispatch } from '../../store';
import { openLicenseUpdate } from '../account/updateLicense';
import { bannerBox } from './bannerBox';

/** Asks a customer whose driving licence runs out for a new one. */
export function UpdateLicenseBanner() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  return (
    <View style={[bannerBox, styles.box]}>
      <TavroText style={styles.text}>{text('uld_banner_description', 'Your driving license is expired')}</TavroText>
      <TouchableOpacity accessibilityRole="link" onPress={() => dispatch(openLicenseUpdate())} style={styles.area}>
        <TavroText style={[styles.text, styles.link]}>{text('uld_banner_button', 'Update license')}</TavroText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 90 },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  area: { height: 42, paddingHorizontal: 24, justifyContent: 'center' },
  link: { color: ink.link, textDecorationLine: 'underline' },
});
