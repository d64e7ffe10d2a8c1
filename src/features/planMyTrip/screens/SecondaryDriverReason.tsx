import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import {
  CustomButton,
  SceneHeader,
  SvgMarkup,
  TavroText,
  TextInput,
  useLanguage,
  useSide,
  useTexts,
} from '../../../components';
import { hairline, softGround } from '../../../core/ink';
import { androidFlexDirection } from '../../../core/rtl';
import { tripIcons } from '../../../icons';
import { Actions } from '../../../navigation/service';
import { useAppDispatch } from '../../../store';
import { initSecondaryDriverReason, updateSecondaryDriverReason } from '../../account/userData';

/** The room below the field, so that the button stays in sight above the keyboard. */
const BELOW_FIELD = 90;
const LONGEST = 100;
const SHORTEST = 2;
const NOT_ALLOWED = /[^a-zA-Z0-9\u0590-\u05FF\s]/g;

const purposes = {
  private: {
    icon: tripIcons.privateUser,
    chosenIcon: tripIcons.privateUserSelected,
    texts: 'secondary_driver_private_use',
    title: 'Private use',
    subtitle: 'Personal, not in any framework',
  },
  business: {
    icon: tripIcons.bussinesOffice,
    chosenIcon: tripIcons.bussinesOfficeSelected,
    texts: 'secondary_driver_business_use',
    title: 'Bussines use',
    subtitle: 'Part of work for the benefit of the business',
  },
};

type Purpose = keyof typeof purposes;

interface PurposeRowProps {
  purpose: Purpose;
  isChosen: boolean;
  onPress: () => void;
}

function PurposeRow({ purpose, isChosen, onPress }: PurposeRowProps) {
  const text = useTexts();
  const language = useLanguage();
  const side = useSide();
  const { icon, chosenIcon, texts, title, subtitle } = purposes[purpose];
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.purpose, { flexDirection: androidFlexDirection(language) }, isChosen && styles.chosen]}
    >
      <SvgMarkup xml={isChosen ? chosenIcon() : icon()} />
      <View style={styles.words}>
        <TavroText fontWeight="600" style={[styles.title, side]}>
          {text(`${texts}_title`, title)}
        </TavroText>
        <TavroText style={side}>{text(`${texts}_subtitle`, subtitle)}</TavroText>
      </View>
      {isChosen && <SvgMarkup xml={tripIcons.roundedVi()} />}
    </TouchableOpacity>
  );
}

interface ReasonParams {
  reservationInfo?: object;
  isMidTerm?: boolean;
}

/** Asks what a trip is for, before it is booked. Some companies want to know. */
export default function SecondaryDriverReason({ params = {} }: { params?: ReasonParams }) {
  const { reservationInfo, isMidTerm = false } = params;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const side = useSide();
  const [purpose, setPurpose] = useState<Purpose>();
  const [description, setDescription] = useState('');

  useEffect(() => {
    dispatch(initSecondaryDriverReason());
  }, [dispatch]);

  const choosePrivate = () => {
    setPurpose('private');
    setDescription('');
    Keyboard.dismiss();
  };

  const isSaid = description.replace(/\s/g, '').length >= SHORTEST;
  const isComplete = purpose === 'private' || (purpose === 'business' && isSaid);
  const goOn = () => {
    dispatch(updateSecondaryDriverReason(purpose, description));
    Actions.navigateTo('preBookingDetailsA2A', { reservationInfo, isMidTerm });
  };

  return (
    <>
      <SceneHeader title={text('secondary_driver_reason_header', 'Reserviation purpose')} />
      <KeyboardAwareScrollView
        bottomOffset={BELOW_FIELD}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <TavroText accessibilityRole="header" fontWeight="600" style={[styles.question, side]}>
          {text('secondary_driver_reason_title', 'What is the purpose of the trip?')}
        </TavroText>
        <PurposeRow purpose="private" isChosen={purpose === 'private'} onPress={choosePrivate} />
        <PurposeRow purpose="business" isChosen={purpose === 'business'} onPress={() => setPurpose('business')} />
        {purpose === 'business' && (
          <>
            <TavroText style={side}>{text('secondary_driver_reason_input_label')}</TavroText>
            <TextInput
              autoFocus
              accessibilityLabel={text('secondary_driver_reason_input_label')}
              value={description}
              maxLength={LONGEST}
              onChangeText={(typed) => setDescription(typed.replace(NOT_ALLOWED, ''))}
              style={[styles.input, side]}
            />
          </>
        )}
        <CustomButton disabled={!isComplete} onPress={goOn} buttonStyle={styles.button}>
          {text('secondary_driver_reason_continue_button', 'Continue')}
        </CustomButton>
      </KeyboardAwareScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 24, gap: 14 },
  question: { fontSize: 17, lineHeight: 26 },
  purpose: { alignItems: 'center', gap: 14, padding: 14, borderWidth: 1, borderRadius: 14, borderColor: hairline },
  chosen: { borderColor: '#1f1f68', backgroundColor: softGround },
  words: { flex: 1 },
  title: { fontSize: 15, lineHeight: 23 },
  input: { height: 46, paddingHorizontal: 14, borderWidth: 1, borderRadius: 12, borderColor: '#9b9b9b' },
  button: { marginTop: 12 },
});
