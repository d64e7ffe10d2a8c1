import { TavroText, useSide, useTexts } from '../../../components';
import { useAppDispatch } from '../../../store';
import { skipFlow } from '../actions';
import { SmartCardPage, type SmartCardParams } from '../SmartCardPage';

/** The card opens the car from now on. */
export default function ScSuccess({ params = {} }: { params?: SmartCardParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const side = useSide();
  return (
    <SmartCardPage
      {...params}
      picture="scSuccess"
      header="sc_success_header"
      title="sc_success_title"
      button={text('sc_success_button')}
      onPress={() => dispatch(skipFlow(params.reservationId))}
      onBack={null}
    >
      <TavroText style={side}>{text('sc_success_first_description')}</TavroText>
      <TavroText style={side}>{text('sc_success_second_description')}</TavroText>
    </SmartCardPage>
  );
}
