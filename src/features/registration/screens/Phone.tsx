import { useAppDispatch } from '../../../store';
import { PhoneVerification } from '../../signIn/phone/PhoneVerification';
import { INVITED, LONG, pages } from '../flows';
import { getPhoneAuthenticationCode } from '../phoneSteps';
import { useGuestsOnly } from '../useGuestsOnly';
import type { StepParams } from '../useStep';

interface PhoneParams extends StepParams {
  /** The token of the customer who has invited this one. */
  customerToken?: string;
}

/** The first page of a registration: sends a code to the newcomer's phone. */
export default function Phone({ params = {} }: { params?: PhoneParams }) {
  const { registrationSourceTypeId: source = LONG, customerToken } = params;
  const dispatch = useAppDispatch();
  useGuestsOnly();
  const send = (phone: string) => {
    const request = source === INVITED ? { phone, customerToken, registrationSourceTypeId: source } : phone;
    dispatch(getPhoneAuthenticationCode(request, false, pages[source].code));
  };
  return <PhoneVerification onSubmitHandle={send} />;
}
