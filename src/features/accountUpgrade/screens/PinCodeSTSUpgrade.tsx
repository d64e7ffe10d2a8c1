import { useTexts } from '../../../components';
import { Header } from '../../../components/header/Header';
import { getState, useAppDispatch } from '../../../store';
import { PinCode } from '../../signIn/code/PinCode';
import { createAndUpdate, finishUpgrade, updateUpgradeFlowFormObject } from '../subscriber/steps';

interface PinParams {
  /** Whether the code is typed for the second time. The same digits then end the upgrade. */
  isAgain?: boolean;
}

/** Asks for the four digits that will open shared cars. */
export default function PinCodeSTSUpgrade({ params = {} }: { params?: PinParams }) {
  const { isAgain = false } = params;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const title = isAgain ? 'sts_retype_pin_code_title' : 'sts_pin_code_title';

  return (
    <>
      <Header title={text(title, title)} />
      <PinCode
        isAgain={isAgain}
        subtitleText={text(isAgain ? 'retype_pin_code_subtitle' : 'select_pin_code_subtitle')}
        chosen={() => getState().upgradeFlowReducer.form.pinCode}
        onChoose={(pinCode) => {
          dispatch(updateUpgradeFlowFormObject({ ...getState().upgradeFlowReducer.form, pinCode }));
          dispatch(createAndUpdate('STSpinCode', { pinCode }));
        }}
        onRepeat={() => dispatch(finishUpgrade())}
      />
    </>
  );
}
