import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { SvgMarkup, TavroText, useLanguage, useSide, useTexts, WideButton } from '../../../components';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { conf } from '../../../core/editions';
import { androidFlexDirection, isRtl } from '../../../core/rtl';
import { wp } from '../../../core/sizes';
import { legacyIcons, svgIcons } from '../../../icons';
import { Actions } from '../../../navigation/service';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { updateLastReservationInfoObject } from '../endRide';
import { carInView } from '../pictures/scenes';
import { updateUserTutorialObject } from '../vehiclePhoto';

const paragraphs = ['first', '2nd'];
const rows = ['first', '2nd'];

/** Explains the photo of the parked vehicle. Customers can choose not to see this again. */
export default function PhotoExplanation() {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const text = useTexts();
  const own = (end: string) => text(`end_ride_tutorial_${end}`);
  const [isTicked, tick] = useState(false);
  const isChosen = useAppSelector(
    ({ drivingReducerV2 }) => drivingReducerV2.lastReservationInfo?.notToDisplayEndTripTutorial === true,
  );

  const goOn = () => {
    const { drivingReducerV2, db } = getState();
    const ride = drivingReducerV2.lastReservationInfo;
    // When the box wasn't ticked, the server keeps the earlier choice.
    if (!isChosen) {
      if (ride && 'notToDisplayEndTripTutorial' in ride) {
        dispatch(updateLastReservationInfoObject({ ...ride, notToDisplayEndTripTutorial: isTicked }));
      }
      if (db.user) dispatch(updateUserTutorialObject(db.user, isTicked));
    }
    Actions.takeVehiclePhoto();
  };

  const isRightToLeft = isRtl(language);
  const row = { flexDirection: androidFlexDirection(language) };
  const side = useSide();
  return (
    <SafeAreaView style={styles.page}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <TavroText fontWeight={500} style={styles.title}>
          {own('title')}
        </TavroText>
        <TavroText style={styles.subtitle}>{own('subtitle')}</TavroText>
        <SvgXml xml={carInView} width={wp(100)} height={(wp(100) * 200) / 375} />
        {paragraphs.map((paragraph) => (
          <View key={paragraph} style={styles.paragraph}>
            <TavroText fontWeight="bold" style={[styles.heading, side]}>
              {own(`${paragraph}_prgraph_title`)}
            </TavroText>
            {rows.map((line) => (
              <View key={line} style={[styles.row, row]}>
                <SvgMarkup xml={svgIcons.explanationArrow()} style={isRightToLeft && styles.turned} />
                <TavroText style={[styles.text, side]}>{own(`${paragraph}_prgraph_${line}_row`)}</TavroText>
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      {!isChosen && (
        <TouchableOpacity
          accessibilityRole="checkbox"
          aria-checked={isTicked}
          onPress={() => tick(!isTicked)}
          style={[styles.box, row]}
        >
          <SvgMarkup xml={isTicked ? legacyIcons.checkbox() : legacyIcons.uncheckbox()} />
          <TavroText style={[styles.text, side]}>{own('check_box')}</TavroText>
        </TouchableOpacity>
      )}
      <WideButton text={own('main_button')} color={conf.colors.button} onPress={goOn} style={styles.button} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  content: { alignItems: 'center', paddingTop: 30, paddingBottom: 16 },
  title: { fontSize: 24, lineHeight: 34, textAlign: 'center', paddingHorizontal: 24 },
  subtitle: { fontSize: 14, lineHeight: 20, marginBottom: 20, textAlign: 'center', paddingHorizontal: 24 },
  paragraph: { width: wp(86), marginTop: 18 },
  heading: { fontSize: 16, lineHeight: 24 },
  row: { marginTop: 6, alignItems: 'center', gap: 10 },
  turned: { transform: [{ rotate: '180deg' }] },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20 },
  box: { width: wp(86), paddingVertical: 10, alignItems: 'center', gap: 10 },
  button: { width: 275, height: 59, marginBottom: 24 },
});
