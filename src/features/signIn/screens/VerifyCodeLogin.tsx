import { useIsFocused } from '@react-navigation/native';

import { useTexts } from '../../../components';
import { CODE_LENGTH } from '../../../components/form/CodeCells';
import { useAppDispatch, useAppSelector } from '../../../store';
import { setWrongCode } from '../../registration/onboardingFields';
import { VerifyPhoneCode } from '../code/VerifyPhoneCode';
import { getPhoneLoginAuthenticationCode, phoneLoginPressed } from '../loginActions';

const isComplete = (code: string) => code.length === CODE_LENGTH;

/** Asks for the code that was sent for a login by phone. */
export default function VerifyCodeLogin() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { phone: asked, verificationIdentity, isLoading } = useAppSelector((state) => state.login);
  const phone = asked ?? '';
  const wrongCode = useAppSelector((state) => state.onBoardingReducer.wrongCode);
  const vehicle = useAppSelector((state) => state.v2showResultMapReducer.selectedCarBeforeLogin);
  const isQrClicked = useAppSelector((state) => state.drivingMobike.isQrClicked);

  // The navigator keeps this page. Drawn anew, it has empty cells at a second visit.
  if (!useIsFocused()) return null;
  return (
    <VerifyPhoneCode
      subtitleText={text('verify_phone_subtitle')}
      phoneToDisplay={phone}
      wrongCode={wrongCode}
      hasAresend
      customIsLoading={isLoading}
      validForm={isComplete}
      setWrongCodeHandler={(isWrong) => dispatch(setWrongCode(isWrong))}
      handleResend={() => dispatch(getPhoneLoginAuthenticationCode(phone, true))}
      onSubmit={(code) => dispatch(phoneLoginPressed(phone, code, verificationIdentity, vehicle, isQrClicked))}
    />
  );
}
