import { useTexts } from '../../../components';
import { useNoWayBack } from '../../../components/useNoWayBack';
import { useAppDispatch } from '../../../store';
import { skipFlow } from '../actions';
import { Reasons } from '../Reasons';
import { SmartCardPage, type SmartCardParams } from '../SmartCardPage';

/** Says that the card opens the car from now on. */
export default function ScSuccess({ params = {} }: { params?: SmartCardParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  // Before this page stands the one that asked for the code.
  useNoWayBack();
  return (
    <SmartCardPage
      {...params}
      picture="scSuccess"
      header={text('sc_success_header', 'Smart card')}
      title={text('sc_success_title', 'Good job!')}
      button={text('sc_success_button', 'Continue')}
      onPress={() => dispatch(skipFlow(params.reservationId))}
      onBack={null}
    >
      <Reasons page="success" />
    </SmartCardPage>
  );
}
