import { callServer, UserRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { GeneralActionTypes as General, type AppThunk } from '../../store';
import { tells } from './tells';

const asValue = (value: boolean) => ({ value });

export const changeEditInfoIsShowReceiveInfoSuccess = tells(General.CHANGE_IS_SHOW_RECEIVE_INFO_SUCCESS, asValue);
export const changeEditInfoIsShowDeleteInfoSuccess = tells(General.CHANGE_IS_SHOW_DELETE_INFO_SUCCESS, asValue);

export const updateForm = tells(
  General.UPDATE_USER_DETAILS_FORMS,
  (change: { prop: string; value: unknown }) => change,
);

/** Gives the address under which the server keeps the picture. */
async function sendAvatar(fileData: string) {
  await UserRepository.updateAvatar({ fileData });
  const address = (await UserRepository.getUserData()).data.drivingSettings?.avatarURL;
  if (!address) throw new Error('The customer’s data lack the picture');
  return address;
}

/** Gives the customer a new picture, as base64, and goes back from where it was taken. */
export const updateUserAvatar =
  ({ data }: { data: string }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const askedFrom = Actions.currentScene();
    await dispatch(
      callServer(() => sendAvatar(data), {
        began: { type: General.UPDATE_USER_AVATAR },
        succeeded: (payload) => {
          if (Actions.currentScene() === askedFrom) Actions.pop();
          return { type: General.UPDATE_USER_AVATAR_SUCCESS, payload };
        },
        failed: { type: General.UPDATE_USER_AVATAR_FAIL },
        refusals: 'untold',
      }),
    );
  };
