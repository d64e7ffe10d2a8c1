import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Field, SvgMarkup, useLabels, useTexts } from '../../../components';
import { appIcons } from '../../../icons';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { ownTrip } from '../../trip/ownTrip';
import { changeSmartCard, clearSmartCard, setSmartCard } from '../actions';
import { SmartCardPage, type SmartCardParams } from '../SmartCardPage';
import { StepMarker } from '../StepMarker';

/** The ride for which the last code was typed. */
let rideOfCode: number | undefined;

/** Asks for the code on the card, which links it to the ride. */
export default function ScStepTwo({ params = {} }: { params?: SmartCardParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const label = useLabels();
  const { smartCard, errorMessage, isLoading } = useAppSelector(({ SmartCardReducer }) => SmartCardReducer);

  // A code that was refused or left in an earlier ride is that of another car's card.
  useEffect(() => {
    const ride = params.reservationId ?? ownTrip(getState().tavroStateManager.tavroState)?.reservationId;
    if (ride !== rideOfCode) dispatch(clearSmartCard());
    rideOfCode = ride;
  }, [dispatch, params.reservationId]);

  const submit = () => {
    const trip = ownTrip(getState().tavroStateManager.tavroState, params.reservationId);
    dispatch(setSmartCard(smartCard, trip?.reservationId ?? null));
  };

  return (
    <SmartCardPage
      {...params}
      hasSkip
      isPictureExtra
      isLoading={isLoading}
      picture="scStepTwo"
      header="sc_steptwo_header_title"
      title={text('sc_step_two_title', 'Enter the code on the Smart card')}
      button={text('sc_step_two_button', "Let's Start")}
      onPress={submit}
    >
      <StepMarker step={2} label={text('sc_step_two_lable', 'STEP 2')} />
      <Field
        isLast
        field={{
          value: smartCard,
          isWrong: !!errorMessage,
          message: errorMessage,
          onChangeText: (typed) => dispatch(changeSmartCard(typed)),
          onBlur: () => undefined,
        }}
        label={text('sc_step_two_under_textinput', '8-12 characters - Letters & Numbers')}
        onFocus={() => dispatch(clearSmartCard(true))}
        autoComplete="off"
        autoCorrect={false}
        autoCapitalize="characters"
        style={styles.code}
      >
        {smartCard !== '' && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={label('cancel')}
            onPress={() => dispatch(clearSmartCard())}
            style={styles.clear}
          >
            <SvgMarkup xml={appIcons.clearX()} />
          </TouchableOpacity>
        )}
      </Field>
    </SmartCardPage>
  );
}

const styles = StyleSheet.create({
  code: { textAlign: 'left', writingDirection: 'ltr' },
  clear: { width: 48, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
