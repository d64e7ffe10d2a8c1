import { Loader, useTexts } from '../../../components';
import { useNoWayBack } from '../../../components/useNoWayBack';
import { UserDbController } from '../../../data';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector, type AppThunk } from '../../../store';
import { loginWithRefreshToken } from '../../signIn/loginActions';
import { Announcement } from '../Announcement';
import { success } from '../pictures/verdicts';

/** Signs the newcomer in for the first time, and opens the vehicle that was chosen before the registration. */
const logIn = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const tokens = await UserDbController.getUserTokens().catch(() => null);
  if (!tokens) {
    Actions.main({ type: 'reset' });
    return;
  }
  const { v2showResultMapReducer, drivingMobike } = getState();
  const vehicle = v2showResultMapReducer.selectedCarBeforeLogin ?? null;
  const { loginToken, refreshToken, phone } = tokens;
  await dispatch(loginWithRefreshToken(loginToken, refreshToken, vehicle, phone, null, drivingMobike.isQrClicked));
};

/** Says that the registration is accepted. */
export default function Qualified() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isLoading = useAppSelector(({ login }) => login.isLoading);
  useNoWayBack();
  return (
    <>
      <Announcement
        pieces={[
          { picture: success },
          { title: text('onfido_success_review_title') },
          { text: `${text('onfido_success_review_subtitle')} <b>${text('onfido_success_review_subtitle2')}</b>` },
        ]}
        button={text('onfido_success_review_main_button')}
        onPress={() => dispatch(logIn())}
      />
      <Loader visible={isLoading} />
    </>
  );
}
