import { useState } from 'react';

import { useAppDispatch } from '../../../store';
import { sendOTP } from '../addPhone';
import { PhoneVerification } from '../phone/PhoneVerification';

/** Asks customers who sign in with a password for a phone number. */
export default function AddUserPhonePage() {
  const dispatch = useAppDispatch();
  const [isLoading, setLoading] = useState(false);
  const send = async (phone: string) => {
    setLoading(true);
    await dispatch(sendOTP(phone));
    setLoading(false);
  };
  return (
    <PhoneVerification withSwitchs={false} withAlreadyHaveAccount={false} isLoading={isLoading} onSubmitHandle={send} />
  );
}
