import { useTexts } from '../../../components';
import { jump } from '../../../navigation/service';
import { SmartCardPage, type SmartCardParams } from '../SmartCardPage';
import { StepMarker } from '../StepMarker';

/** Asks the customer to take the card out. */
export default function ScStepOne({ params = {} }: { params?: SmartCardParams }) {
  const text = useTexts();
  const { reservationId } = params;
  return (
    <SmartCardPage
      {...params}
      hasSkip
      picture="scStepOne"
      header="sc_stepone_header_title"
      title={text('sc_step_one_title', 'Take a smart card from glove compartment')}
      button={text('sc_step_one_button', "Let's Start")}
      onPress={() => jump('scStepTwo', { reservationId })}
      link={{ text: text('sc_step_one_problem', 'I have a problem'), onPress: () => jump('scFail', { reservationId }) }}
    >
      <StepMarker step={1} label={text('sc_stepone_lable', 'STEP 1')} />
    </SmartCardPage>
  );
}
