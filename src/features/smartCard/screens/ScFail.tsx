import { TavroText, useTexts } from '../../../components';
import { useAppDispatch } from '../../../store';
import { dialCallCenter } from '../../help/dialCallCenter';
import { skipFlow } from '../actions';
import { SmartCardPage, type SmartCardParams } from '../SmartCardPage';

/** Shown when there is no card, or when it can't be read. */
export default function ScFail({ params = {} }: { params?: SmartCardParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  return (
    <SmartCardPage
      {...params}
      picture="scFail"
      header="no_smart_card"
      title={text('sc_fail_title', 'Sorry, our bad')}
      button={text('sc_fail_button', 'Continue')}
      onPress={() => dispatch(skipFlow(params.reservationId))}
      link={{ text: text('sc_fail_callus', 'Call us'), onPress: () => dispatch(dialCallCenter()) }}
    >
      <TavroText style={{ textAlign: 'center' }}>
        {text(
          'sc_fail_description',
          'if youre planning to park underground or go to remote location with low signal, contact us first for a solution',
        )}
      </TavroText>
    </SmartCardPage>
  );
}
