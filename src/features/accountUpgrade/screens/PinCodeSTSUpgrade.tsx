import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTexts } from '../../../components';
import { CODE_LENGTH } from '../../../components/form/CodeCells';
import { Header } from '../../../components/header/Header';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { setWrongCode } from '../../registration/onboardingFields';
import { VerifyPhoneCode } from '../../signIn/code/VerifyPhoneCode';
import { createAndUpdate, finishUpgrade, updateUpgradeFlowFormObject } from '../subscriber/steps';

interface PinParams {
  /** Typed a second time: the same digits end the upgrade. */
  isAgain?: boolean;
}

/** The four digits that will open shared cars. */
export default function PinCodeSTSUpgrade({ params = {} }: { params?: PinParams }) {
  const { isAgain = false } = params;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isRefused = useAppSelector(({ onBoardingReducer }) => onBoardingReducer.wrongCode);
  const [isOther, setOther] = useState(false);
  const title = isAgain ? 'sts_retype_pin_code_title' : 'sts_pin_code_title';

  const choose = (pinCode: string) => {
    dispatch(updateUpgradeFlowFormObject({ ...getState().upgradeFlowReducer.form, pinCode }));
    dispatch(createAndUpdate('STSpinCode', { pinCode }));
  };
  const compare = (typed: string) => {
    const isSame = typed.length === CODE_LENGTH && typed === getState().upgradeFlowReducer.form.pinCode;
    setOther(!isSame);
    if (isSame) dispatch(finishUpgrade());
  };
  return (
    <View style={styles.page}>
      <Header title={text(title, title)} />
      <VerifyPhoneCode
        subtitleText={text(isAgain ? 'retype_pin_code_subtitle' : 'select_pin_code_subtitle')}
        wrongCode={isAgain ? isOther : isRefused}
        validForm={(code) => isAgain || code.length === CODE_LENGTH}
        setWrongCodeHandler={(isWrong) => {
          setOther(false);
          dispatch(setWrongCode(isWrong));
        }}
        onSubmit={isAgain ? compare : choose}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#ffffff' } });
