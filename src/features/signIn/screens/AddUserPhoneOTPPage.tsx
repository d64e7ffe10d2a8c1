import { useState } from 'react';

import { useTexts } from '../../../components';
import { CODE_LENGTH } from '../../../components/form/CodeCells';
import { useAppDispatch, useAppSelector } from '../../../store';
import { sendOTP, verifyOTOP } from '../addPhone';
import { VerifyPhoneCode } from '../code/VerifyPhoneCode';

const markStays = () => undefined;

/** Asks for the code that was sent to the new phone number. With it the number is added. */
export default function AddUserPhoneOTPPage({ params = {} }: { params?: { phone?: string } }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const phone = `+${params.phone}`;
  const [isWrong, setWrong] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const isSigningIn = useAppSelector((state) => state.login.isLoading);

  const verify = async (code: string) => {
    setAsking(true);
    setWrong((await dispatch(verifyOTOP(phone, code))) === false);
    setAsking(false);
  };
  const sendAgain = async () => {
    setAsking(true);
    await dispatch(sendOTP(phone, true));
    setAsking(false);
  };

  return (
    <VerifyPhoneCode
      subtitleText={text('verify_phone_subtitle')}
      phoneToDisplay={phone}
      wrongCode={isWrong}
      hasAresend
      customIsLoading={isAsking || isSigningIn}
      validForm={(code) => code.length === CODE_LENGTH}
      setWrongCodeHandler={markStays}
      handleResend={sendAgain}
      onSubmit={verify}
    />
  );
}
