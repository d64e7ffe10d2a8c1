import { useTexts } from '../../../components';
import { jump, pop } from '../../../navigation/service';
import { getState } from '../../../store';
import { Reasons } from '../Reasons';
import { SmartCardPage, type SmartCardParams } from '../SmartCardPage';

/** Leads back to the page over which a link has opened this one. */
function goBack() {
  const before = getState().mainReducer.screenBeforeDeepLink;
  const route = typeof before === 'string' ? before.split('_')[1] : '';
  if (route) jump(route);
  else pop();
}

/** Explains what the card in the glove compartment is for. */
export default function ScExplain({ params = {} }: { params?: SmartCardParams }) {
  const text = useTexts();
  return (
    <SmartCardPage
      {...params}
      hasSkip
      picture="scExplain"
      header="sc_explain_header_title"
      title={text('sc_explain_title', 'Why do you need Smart card?')}
      button={text('sc_explain_button', "Let's Start")}
      onPress={() => jump('scStepOne', { reservationId: params.reservationId })}
      onBack={goBack}
    >
      <Reasons page="explain" />
    </SmartCardPage>
  );
}
