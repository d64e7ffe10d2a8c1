import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { useTexts } from '../../components';
import { TavroText } from '../../components/TavroText';
import { ink } from '../../core/ink';
import { Actions } from '../../navigation/service';
import { useAppSelector } from '../../store';
import { bannerBox } from './bannerBox';

/** The server doesn't take a new licence from this customer. */
const STAGE_CLOSED = 0;
const UPDATE_REFUSED = 4409;

/** Leads a customer whose driving licence runs out to a new one. */
export function UpdateLicenseBanner() {
  const text = useTexts();
  const stage = useAppSelector(({ db }) => db.user?.drivingSettings?.driverLicenseStage);

  function update() {
    if (stage === STAGE_CLOSED) Actions.finishUDLFail({ typeOfError: UPDATE_REFUSED });
    else Actions.updateDriverLicense();
  }

  return (
    <View style={[bannerBox, styles.box]}>
      <TavroText style={styles.text}>{text('uld_banner_description', 'Your driving license is expired')}</TavroText>
      <TouchableOpacity accessibilityRole="link" onPress={update} style={styles.area}>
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
