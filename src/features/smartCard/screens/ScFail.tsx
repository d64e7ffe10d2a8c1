import { TavroText, useTexts } from '../../../components';
import { useAppDispatch } from '../../../store';
import { dialCallCenter } from '../../help/dialCallCenter';
import { skipFlow } from '../actions';
import { SmartCardPage, type SmartCardParams } from '../SmartCardPage';

/** There is no card, or it can't be read. */
export default function ScFail({ params = {} }: { params?: SmartCardParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  return (
    <SmartCardPage
      {...params}
      picture="scFail"
      header="no_smart_card"
      title="sc_fail_title"
      button={text('sc_fail_button')}
      onPress={() => dispatch(skipFlow(params.reservationId))}
      link={{ text: text('sc_fail_callus'), onPress: () => dispatch(dialCallCenter()) }}
    >
      <TavroText style={{ textAlign: 'center' }}>{text('sc_fail_description')}</TavroText>
    </SmartCardPage>
  );
}
