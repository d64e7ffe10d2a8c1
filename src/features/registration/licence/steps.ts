import { callServer, refusalCode, UserRepository, type Id, type RegistrationCustomer } from '../../../data';
import { Actions, jump, reset } from '../../../navigation/service';
import { DbActionTypes, UpdateDriverLicenseActionTypes as License, type AppThunk } from '../../../store';
import type { LicenceForm } from '../../../store/records';
import { INVITED, LONG, pages } from '../flows';
import { setLoader, updateRegistrationFormObject } from '../onboardingFields';
import { newcomer, update } from '../road';
import type { StepParams } from '../useStep';

export interface LicenceParams extends StepParams {
  /** Whether a signed-in customer replaces a licence that runs out. */
  isUpdate?: boolean;
}

/** The pages for licence and face from the time before the identity kit. */
const roads = {
  [LONG]: { advice: 'longReg.howToSelfieLong', selfie: 'longReg.takeASelfieLong' },
  [INVITED]: {
    advice: 'secondaryDriverReg.secondaryRegHowToSelfieLong',
    selfie: 'secondaryDriverReg.secondaryRegsecondaryRegTakeASelfieLong',
  },
  update: { advice: 'howToSelfieUDL', selfie: 'takeAselfieUDL' },
};
const LICENCE_SHOWN = 5;
const FACE_SHOWN = 6;

const sourceOf = ({ registrationSourceTypeId }: StepParams) => (registrationSourceTypeId === INVITED ? INVITED : LONG);
const roadOf = (params: LicenceParams) => roads[params.isUpdate ? 'update' : sourceOf(params)];
const ownSource = (params: StepParams) => sourceOf(params) === INVITED && { registrationSourceTypeId: INVITED };

/** The newcomer for whom pictures are sent. For a signed-in customer the headers of all requests tell it. */
export const ownerOfPictures =
  ({ isUpdate }: LicenceParams): AppThunk<RegistrationCustomer | undefined> =>
  (_, getState) =>
    isUpdate ? undefined : newcomer(getState());

export const updateDataObj =
  (data: LicenceForm): AppThunk =>
  (dispatch) => {
    dispatch(setLoader(false));
    dispatch({ type: License.UPDATE_DATA_OBJ, data });
  };

/** Goes on when the licence has been typed and its pictures are stored: to the face. */
export const licenceShown =
  (params: LicenceParams, licence: LicenceForm): AppThunk =>
  (dispatch, getState) => {
    const { advice } = roadOf(params);
    if (params.isUpdate) {
      dispatch(updateDataObj(licence));
      jump(advice);
      return;
    }
    const { driverLicenseCountry, driverLicenseFrontImgLink, driverLicenseBackImgLink, IDBackImgLink, ...typed } =
      licence;
    dispatch(updateRegistrationFormObject({ ...getState().onBoardingReducer.form, ...typed, faceId: IDBackImgLink }));
    dispatch(update({ ...licence, registrationStage: LICENCE_SHOWN, ...ownSource(params) }, advice));
  };

export const openCamera = (params: LicenceParams) => jump(roadOf(params).selfie);

/** The map doesn't ask for another one, even if the login that brings the new record fails. */
const licenceTaken = (): AppThunk => (dispatch, getState) => {
  dispatch(setLoader(false));
  const { user } = getState().db;
  if (!user) return;
  const drivingSettings = { ...user.drivingSettings, driverLicenseInTimeRangeExpire: false };
  dispatch({ type: DbActionTypes.SYNC_USER, userUpdated: { drivingSettings } });
};

/** Asks the server to take a new licence in place of the old one. */
export const finishUDL =
  ({ isYoungDriver: _, ...licence }: LicenceForm): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const askedFrom = Actions.currentScene();
    const isWaiting = () => Actions.currentScene() === askedFrom;
    const done = await dispatch(
      callServer(() => UserRepository.finishUDL(licence), {
        began: setLoader(true),
        succeeded: licenceTaken,
        failed: setLoader(false),
        refusals: {
          other: ({ error }) => isWaiting() && Actions.finishUDLFail({ typeOfError: refusalCode(error) }),
        },
      }),
    );
    if (!done || !isWaiting()) return;
    // All pages before are closed, so that nobody goes back and sends the licence again.
    reset();
    Actions.finishUDLSuccess();
  };

/**
 * Goes on when the picture of the face was sent. It doesn't matter whether the server took it, since the server judges
 * all the same.
 */
export const faceShown =
  (params: LicenceParams, selfieId?: Id): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { UpdateDriverLicenseReducer, onBoardingReducer } = getState();
    if (params.isUpdate) return dispatch(finishUDL({ ...UpdateDriverLicenseReducer.data, IDFrontImgLink: selfieId }));
    const { form } = onBoardingReducer;
    dispatch(updateRegistrationFormObject({ ...form, selfieId }));
    UserRepository.verifyDocuments(form.faceId ?? '', selfieId ?? '', newcomer(getState())).catch(console.warn);
    const answers = { IDFrontImgLink: selfieId, registrationStage: FACE_SHOWN, ...ownSource(params) };
    return dispatch(update(answers, pages[sourceOf(params)].pin));
  };
