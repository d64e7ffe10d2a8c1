import { useEffect } from 'react';

import { useTexts } from '../../../components';
import { CODE_LENGTH } from '../../../components/form/CodeCells';
import { useAppDispatch, useAppSelector } from '../../../store';
import { VerifyPhoneCode } from '../../signIn/code/VerifyPhoneCode';
import { LONG, SHORT } from '../flows';
import { setUserExist, setWrongCode } from '../onboardingFields';
import { codeTyped, getPhoneAuthenticationCode } from '../phoneSteps';
import type { StepParams } from '../useStep';

interface CodeParams extends StepParams {
  phone?: string;
  customerToken?: string;
}

/**
 * Asks for the code that was sent to the newcomer's phone. It begins a registration, or finds the one that was begun.
 */
export default function Code({ params = {} }: { params?: CodeParams }) {
  const { registrationSourceTypeId: source = LONG, phone = '', customerToken } = params;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { wrongCode, userExist } = useAppSelector((state) => state.onBoardingReducer);
  useEffect(() => () => void dispatch(setUserExist(false)), [dispatch]);

  return (
    <VerifyPhoneCode
      subtitleText={text(source === SHORT ? 'verify_phone_subtitle' : 'onfido_verify_phone_subtitle')}
      phoneToDisplay={phone}
      wrongCode={wrongCode}
      userExist={userExist}
      hasAresend
      validForm={(code) => code.length === CODE_LENGTH}
      setWrongCodeHandler={(isWrong) => dispatch(setWrongCode(isWrong))}
      handleResend={() => dispatch(getPhoneAuthenticationCode(phone, true))}
      onSubmit={(code) => dispatch(codeTyped(source, phone, code, customerToken))}
    />
  );
}
