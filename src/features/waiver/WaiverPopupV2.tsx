import { Image } from 'expo-image';
import { ScrollView, StyleSheet, TouchableOpacity, TouchableWithoutFeedback, View } from 'react-native';

import { Modal, TavroText, useLanguage, useSide, useTexts } from '../../components';
import { BusyLabel } from '../../components/buttons/BusyLabel';
import { OncePressable } from '../../components/buttons/touchables';
import { useBackgroundPress } from '../../components/popups/useBackgroundPress';
import { conf } from '../../core/editions';
import { colorsV2 } from '../../core/palette';
import { androidFlexDirection } from '../../core/rtl';
import { A2AcalcState } from '../../data';
import { useAppDispatch, useAppSelector, type RootState } from '../../store';
import { acceptWaiver, declineWaiver, readTerms } from './answers';
import { pictures } from './pictures';

const isMidTerm = ({ tavroStateManager }: RootState) =>
  !!A2AcalcState.filterState(tavroStateManager.tavroState)?.reservationDetails?.a2aMidTerm;

/** The offer to pay nothing for a damage on this ride. Rentals by the day have their own words. */
export function WaiverPopupV2() {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const side = useSide();
  const { displayWaverPopUp, waverPrice, dailyPrice, isLoading } = useAppSelector((state) => state.IamHereReducer);
  const ending = useAppSelector(isMidTerm) ? '_mid_term' : '';
  const texts = useTexts();
  const text = (key: string) => texts(`waiver_popup_${key}${ending}`);
  const { button, link, lightBackground } = conf.colors;
  const color = colorsV2().text;

  const decline = () => dispatch(declineWaiver());
  const pressBackground = useBackgroundPress(displayWaverPopUp === true, decline);
  const openTerms = () =>
    dispatch(
      readTerms(texts(`waver_insurance_webview_link${ending}`), texts(`waver_insurance_webview_header_title${ending}`)),
    );

  return (
    <Modal
      visible={displayWaverPopUp === true}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={decline}
      aria-label={text('title')}
    >
      <View style={styles.dim}>
        <TouchableWithoutFeedback accessible={false} focusable={false} onPress={pressBackground}>
          <View style={StyleSheet.absoluteFill} />
        </TouchableWithoutFeedback>
        <View style={styles.card}>
          <ScrollView contentContainerStyle={styles.content}>
            <View>
              <Image {...pictures.waiverImageV2} contentFit="contain" accessibilityLabel="" />
              <View style={styles.overlay}>
                <TavroText fontWeight="700" style={styles.pictureText}>
                  {text('image_text')}
                </TavroText>
              </View>
            </View>
            <TavroText fontWeight="700" accessibilityRole="header" style={[styles.title, { color }]}>
              {text('title')}
            </TavroText>
            <View
              style={[
                styles.price,
                { backgroundColor: lightBackground ?? '#E3F0FF', flexDirection: androidFlexDirection(language) },
              ]}
            >
              <TavroText style={{ color }}>{text('price_text')}</TavroText>
              <TavroText fontWeight="700" style={{ color }}>
                {`${waverPrice ?? ''}${text('price_total_text')}`}
              </TavroText>
            </View>
            <TavroText style={[styles.daily, side, { color }]}>
              {`${text('asterisk')}${dailyPrice ?? ''} ${text('price_per_text')}`}
            </TavroText>
            <TavroText style={[styles.description, { color }]}>{text('description')}</TavroText>
            {text('extra_description') ? (
              <TavroText style={[styles.description, { color }]}>{text('extra_description')}</TavroText>
            ) : null}
            <TavroText
              accessibilityRole="link"
              onPress={openTerms}
              style={[styles.link, { color: link ?? colorsV2().link }]}
            >
              {text('description_more_info')}
            </TavroText>
            <OncePressable
              accessibilityRole="button"
              accessibilityLabel={text('accept_button')}
              aria-busy={isLoading}
              onPress={() => dispatch(acceptWaiver())}
              style={[styles.accept, { backgroundColor: button }]}
            >
              <BusyLabel isLoading={isLoading} text={text('accept_button')} style={styles.acceptText} />
            </OncePressable>
            <TouchableOpacity accessibilityRole="button" onPress={decline} style={styles.decline}>
              <TavroText style={[styles.declineText, { color: button }]}>{text('decline_button')}</TavroText>
            </TouchableOpacity>
          </ScrollView>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dim: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(12, 12, 39, 0.85)' },
  card: {
    width: 330,
    maxWidth: '94%',
    maxHeight: '92%',
    borderRadius: 30,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  content: { alignItems: 'center', padding: 15 },
  overlay: { ...StyleSheet.absoluteFill, left: '56%', right: 12, justifyContent: 'center' },
  pictureText: { fontSize: 16, color: 'white', textAlign: 'center' },
  title: { fontSize: 20, marginTop: 16, textAlign: 'center' },
  price: {
    width: '100%',
    justifyContent: 'space-between',
    marginTop: 14,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 14,
  },
  daily: { width: '100%', fontSize: 12, marginTop: 6, paddingHorizontal: 4 },
  description: { fontSize: 14, marginTop: 12, textAlign: 'center' },
  link: { fontSize: 14, paddingVertical: 10, textDecorationLine: 'underline' },
  accept: { width: '100%', height: 54, marginTop: 8, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  acceptText: { fontSize: 16, color: 'white' },
  decline: { paddingVertical: 14, paddingHorizontal: 30 },
  declineText: { fontSize: 15 },
});
