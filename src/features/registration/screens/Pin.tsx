import { useEffect } from 'react';

import { useTexts } from '../../../components';
import { getState, useAppDispatch } from '../../../store';
import { PinCode } from '../../signIn/code/PinCode';
import { setDisableBtn } from '../onboardingFields';
import { finish } from '../road';
import { useStep, type StepParams } from '../useStep';

interface PinParams extends StepParams {
  /** Whether the digits are typed for the second time. When they are the same, the registration is sent. */
  isAgain?: boolean;
}

/** Asks for the four digits that will open cars. */
export default function Pin({ params = {} }: { params?: PinParams }) {
  const { isAgain = false } = params;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { source, remember, goOn } = useStep('pin', params);
  // All pages with a code share this flag.
  useEffect(() => () => void dispatch(setDisableBtn(false)), [dispatch]);

  const words = isAgain ? 'retype' : 'select';
  return (
    <PinCode
      isAgain={isAgain}
      subtitleText={text(`onfido_${words}_pin_code_subtitle`)}
      textAboveInput={text(`onfido_${words}_pin_code_above_input`)}
      mainButton={text(`onfido_${words}_pin_code_main_button`)}
      chosen={() => getState().onBoardingReducer.form.pinCode}
      onChoose={(pinCode) => {
        remember({ pinCode });
        goOn({ pinCode });
      }}
      onRepeat={() => {
        dispatch(setDisableBtn(true));
        dispatch(finish(source));
      }}
    />
  );
}
