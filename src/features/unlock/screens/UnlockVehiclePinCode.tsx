import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, TouchableOpacity, View, type TextInput } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CodeCells, IconButton, TavroText, useSide, useTexts, WideButton } from '../../../components';
import { CODE_LENGTH } from '../../../components/form/CodeCells';
import { conf } from '../../../core/editions';
import { colorsV2 } from '../../../core/palette';
import { bleOfRide } from '../../../data';
import { svgIcons } from '../../../icons';
import { Actions, pop } from '../../../navigation/service';
import { getState, useAppDispatch, useAppSelector, type BleObject } from '../../../store';
import { dialCallCenter } from '../../help/dialCallCenter';
import { ownTrip } from '../../trip/ownTrip';
import { useLeaveWithTrip } from '../../trip/useLeaveWithTrip';
import { useWaiverOffer } from '../../waiver/useWaiverOffer';
import { onPinCodeFullyFill } from '../onPinCodeFullyFill';
import { onChangePinCode, resetPinCodeError } from '../pinActions';
import { reportPin } from '../reportPin';

const UNTIL_KEYPAD = 500;
const TERMS = 'webViewPage';

interface PinParams {
  /** Texts of the page that asks, in place of the usual ones. */
  title?: string;
  subTitle?: string;
  button?: string;
  cameFromHelpSection?: boolean;
  reservationId?: number;
}

/** Whether the phone itself can tell a right PIN from a wrong one. */
function comparesHere(ble: BleObject | null, isFromHelp: boolean) {
  const isTrusted = isFromHelp && !!getState().admin.settings.useBleInHelpSection;
  return !!ble?.blepincode && (!!ble.isBLE || isTrusted);
}

/** The customer's PIN opens the car or the moped. */
export default function UnlockVehiclePinCode({ params }: { params: PinParams }) {
  const { title, subTitle, button, cameFromHelpSection: isFromHelp = false } = params;
  // Without a number it is the ride of the moment, never the one after it.
  const [present] = useState(() => ownTrip(getState().tavroStateManager.tavroState)?.reservationId);
  const reservationId = params.reservationId ?? present;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const side = useSide();
  const { top, bottom } = useSafeAreaInsets();
  const { pinCode, pinCodeLoading, pinCodeError } = useAppSelector((state) => state.UnlockVehicleReducer);
  const isOfferShown = useAppSelector(({ IamHereReducer }) => IamHereReducer.displayWaverPopUp);
  const [isFocused, setFocused] = useState(false);
  const field = useRef<TextInput>(null);
  const ble = useRef<BleObject | null>(null);
  const findTrip = useCallback(() => ownTrip(getState().tavroStateManager.tavroState, reservationId), [reservationId]);
  useWaiverOffer(reservationId);
  useLeaveWithTrip(reservationId);

  useEffect(() => {
    dispatch(onChangePinCode(''));
    return () => void dispatch(onChangePinCode(''));
  }, [dispatch]);

  useFocusEffect(
    useCallback(() => {
      const trip = findTrip();
      if (trip) bleOfRide(trip).then((found) => (ble.current = found), console.warn);
    }, [findTrip]),
  );

  useEffect(() => {
    if (isOfferShown !== false) return undefined;
    const timer = setTimeout(() => Actions.currentScene() !== TERMS && field.current?.focus(), UNTIL_KEYPAD);
    return () => clearTimeout(timer);
  }, [isOfferShown]);

  useEffect(() => {
    if (!pinCodeError) return;
    field.current?.blur();
    field.current?.focus();
  }, [pinCodeError]);

  const submit = (typed: string) => {
    const trip = findTrip();
    if (!trip || getState().UnlockVehicleReducer.pinCodeLoading) return;
    reportPin(trip.projectId, isFromHelp);
    const isHere = comparesHere(ble.current, isFromHelp);
    dispatch(onPinCodeFullyFill([trip], typed, null, isHere, ble.current, false, null, !isHere));
    Keyboard.dismiss();
  };

  const type = (typed: string) => {
    dispatch(onChangePinCode(typed));
    if (typed.length === CODE_LENGTH) submit(typed);
  };

  const goBack = () => {
    const trip = findTrip();
    if (isFromHelp) Actions.HelpSectionPage({ reservationId });
    else if (trip?.passStatus?.isPassDamage) trip.routToScreen?.(trip.scene);
    else pop();
    dispatch(resetPinCodeError());
  };

  const palette = colorsV2();
  const color = palette.text;
  return (
    <KeyboardAvoidingView automaticOffset behavior="padding" style={[styles.page, { paddingTop: top }]}>
      <View style={styles.header}>
        <IconButton name="back" xml={svgIcons.backIconWithColor(color)} onPress={goBack} style={styles.back} />
        <TavroText fontWeight="700" accessibilityRole="header" style={[styles.title, { color }]}>
          {title ?? text('unlock_vehicle_scree_title')}
        </TavroText>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <TavroText style={[styles.subtitle, { color }]}>{subTitle ?? text('unlock_vehicle_scree_subtitle')}</TavroText>
        <View>
          <CodeCells
            accessibilityLabel={text('unlock_vehicle_scree_title')}
            autoComplete="off"
            value={pinCode}
            isFocused={isFocused}
            isWrong={pinCodeError}
            getRef={(input) => {
              field.current = input;
            }}
            onChangeText={type}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            onSubmitEditing={() => pinCode && submit(pinCode)}
          />
          <TavroText accessibilityLiveRegion="polite" style={[styles.error, side, { color: palette.secondary }]}>
            {pinCodeError ? text('unlock_vehicle_scree_error') : ''}
          </TavroText>
        </View>
        <TavroText style={[styles.forgot, { color }]}>{text('unlock_vehicle_scree_forgot')}</TavroText>
        <TouchableOpacity accessibilityRole="link" onPress={() => dispatch(dialCallCenter())} style={styles.contact}>
          <TavroText style={[styles.link, { color: palette.link }]}>{text('unlock_vehicle_scree_contact')}</TavroText>
        </TouchableOpacity>
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + 20 }]}>
        <WideButton
          text={button ?? text('driving_unlock_doors')}
          color={pinCodeLoading ? palette.inactive : conf.colors.button}
          disabled={!pinCode}
          isLoading={pinCodeLoading}
          onPress={() => submit(pinCode)}
          style={styles.button}
        />
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 60, paddingRight: 56 },
  back: { padding: 20 },
  title: { flex: 1, fontSize: 20, textAlign: 'center' },
  content: { flexGrow: 1, alignItems: 'center', paddingTop: 20, paddingHorizontal: 24 },
  subtitle: { fontSize: 15, marginBottom: 30, textAlign: 'center' },
  error: { fontSize: 14, minHeight: 22, marginTop: 8 },
  forgot: { fontSize: 14, marginTop: 20 },
  contact: { paddingVertical: 12, paddingHorizontal: 20 },
  link: { fontSize: 14, textDecorationLine: 'underline' },
  foot: { alignItems: 'center' },
  button: { height: 54 },
});
