import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { FormPage, Loaded, TavroText, useLanguage, useLoading, useTexts } from '../../../components';
import { conf, isCity } from '../../../core/editions';
import { lettersOn } from '../../../core/ink';
import { androidFlexDirection } from '../../../core/rtl';
import { OnboardingActionTypes as Onboarding, useAppDispatch, useAppSelector } from '../../../store';
import { getAgeRanges } from '../ages';
import { Consent } from '../Consent';
import { useStep, type StepParams } from '../useStep';

/** The id of the age range for which drivers pay extra. */
const WITH_FEES = 1;
const BORDER = isCity ? '#d9d9d9' : '#1f1f68';

interface AgeButtonProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

function AgeButton({ label, isSelected, onPress }: AgeButtonProps) {
  const { primary, textColor } = conf.colors;
  const look = isSelected ? { backgroundColor: primary, borderColor: primary } : { borderColor: BORDER };
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.age, look]}
    >
      <TavroText fontWeight={500} style={[styles.label, { color: isSelected ? lettersOn(primary) : textColor }]}>
        {label}
      </TavroText>
    </TouchableOpacity>
  );
}

/** Asks for the newcomer's age, and tells young drivers what they have to know. */
export default function Age({ params }: { params?: StepParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const flexDirection = androidFlexDirection(useLanguage());
  const { isLoading, remember, goOn } = useStep('age', params);
  const { ages, selectedId } = useAppSelector(({ onBoardingReducer }) => onBoardingReducer.youngDriver);
  const loading = useLoading(useCallback(() => dispatch(getAgeRanges()), [dispatch]));
  const [agreed, setAgreed] = useState({ experience: false, fees: false });
  useEffect(() => () => void dispatch({ type: Onboarding.SELECTED_AGE_RESET }), [dispatch]);

  const choose = (id: number) => {
    setAgreed({ experience: false, fees: false });
    if (id === selectedId) dispatch({ type: Onboarding.SELECTED_AGE_RESET });
    else dispatch({ type: Onboarding.SELECTED_AGE, payload: { id } });
  };
  const consent = (name: keyof typeof agreed) => ({
    isOn: agreed[name],
    onChange: (isOn: boolean) => setAgreed((all) => ({ ...all, [name]: isOn })),
  });

  const hasChosen = selectedId !== null;
  const hasFees = selectedId === WITH_FEES;
  return (
    <FormPage
      button={text('onfido_young_driver_main_button')}
      isReady={hasChosen && agreed.experience && (agreed.fees || !hasFees)}
      isLoading={isLoading}
      onSubmit={() => goOn(remember({ ageRangeId: selectedId }))}
    >
      <Loaded loading={loading}>
        <TavroText fontWeight={500} accessibilityRole="header" style={styles.question}>
          {text('onfido_young_driver_question_title')}
        </TavroText>
        <View accessibilityRole="radiogroup" style={[styles.ages, { flexDirection }]}>
          {ages?.map(({ id, displayText }) => (
            <AgeButton key={id} label={displayText} isSelected={id === selectedId} onPress={() => choose(id)} />
          ))}
        </View>
        {hasChosen && (
          <View style={styles.consents}>
            <Consent text={text('onfido_young_driver_toggle_experience')} {...consent('experience')} />
            {hasFees && <Consent text={text('onfido_young_driver_toggle_fees')} {...consent('fees')} />}
          </View>
        )}
      </Loaded>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  question: { fontSize: 20, lineHeight: 28, textAlign: 'center', marginBottom: 20 },
  ages: { flexWrap: 'wrap', gap: 12 },
  age: {
    flexGrow: 1,
    flexBasis: 80,
    minHeight: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
  },
  // In Hebrew "18–20" would otherwise be turned around.
  label: { fontSize: 16, writingDirection: 'ltr' },
  consents: { gap: 8, marginTop: 28 },
});
