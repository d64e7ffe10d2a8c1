import { useEffect, useState } from 'react';

import { useTexts } from '../../../components';
import { CODE_LENGTH } from '../../../components/form/CodeCells';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { VerifyPhoneCode } from '../../signIn/code/VerifyPhoneCode';
import { setDisableBtn, setWrongCode } from '../onboardingFields';
import { finish } from '../road';
import { useStep, type StepParams } from '../useStep';

interface PinParams extends StepParams {
  /** Typed a second time: whoever types the same hands in the registration. */
  isAgain?: boolean;
}

/** The four digits that will open cars. */
export default function Pin({ params = {} }: { params?: PinParams }) {
  const { isAgain = false } = params;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { source, remember, goOn } = useStep('pin', params);
  const isRefused = useAppSelector(({ onBoardingReducer }) => onBoardingReducer.wrongCode);
  const [isOther, setOther] = useState(false);
  // All pages with a code share this lock.
  useEffect(() => () => void dispatch(setDisableBtn(false)), [dispatch]);

  const words = isAgain ? 'retype' : 'select';
  const inputs = {
    subtitleText: text(`onfido_${words}_pin_code_subtitle`),
    textAboveInput: text(`onfido_${words}_pin_code_above_input`),
    mainButton: text(`onfido_${words}_pin_code_main_button`),
  };
  const choose = (pinCode: string) => {
    remember({ pinCode });
    goOn({ pinCode });
  };
  const compare = (typed: string) => {
    const isSame = typed.length === CODE_LENGTH && typed === getState().onBoardingReducer.form.pinCode;
    setOther(!isSame);
    dispatch(setDisableBtn(isSame));
    if (isSame) dispatch(finish(source));
  };
  return (
    <VerifyPhoneCode
      {...inputs}
      wrongCode={isAgain ? isOther : isRefused}
      validForm={(code) => isAgain || code.length === CODE_LENGTH}
      setWrongCodeHandler={(isWrong) => {
        setOther(false);
        dispatch(setWrongCode(isWrong));
      }}
      onSubmit={isAgain ? compare : choose}
    />
  );
}
