import { useState, type ComponentProps } from 'react';

import { CODE_LENGTH } from '../../../components/form/CodeCells';
import { useAppDispatch, useAppSelector } from '../../../store';
import { setWrongCode } from '../../registration/onboardingFields';
import { VerifyPhoneCode } from './VerifyPhoneCode';

type Texts = Pick<ComponentProps<typeof VerifyPhoneCode>, 'subtitleText' | 'textAboveInput' | 'mainButton'>;

interface PinCodeProps extends Texts {
  /** Whether this is the second page, on which the same digits are typed again. */
  isAgain: boolean;
  /** Returns the digits from the first page. */
  chosen: () => unknown;
  onChoose: (pinCode: string) => void;
  onRepeat: () => void;
}

/** A page on which the customer chooses the PIN that will open cars, or types it again. */
export function PinCode({ isAgain, chosen, onChoose, onRepeat, ...texts }: PinCodeProps) {
  const dispatch = useAppDispatch();
  const isRefused = useAppSelector(({ onBoardingReducer }) => onBoardingReducer.wrongCode);
  const [isOther, setOther] = useState(false);

  const compare = (typed: string) => {
    const isSame = typed.length === CODE_LENGTH && typed === chosen();
    setOther(!isSame);
    if (isSame) onRepeat();
  };
  return (
    <VerifyPhoneCode
      {...texts}
      wrongCode={isAgain ? isOther : isRefused}
      validForm={(code) => isAgain || code.length === CODE_LENGTH}
      setWrongCodeHandler={(isWrong) => {
        setOther(false);
        dispatch(setWrongCode(isWrong));
      }}
      onSubmit={isAgain ? compare : onChoose}
    />
  );
}
