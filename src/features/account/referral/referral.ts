import { IntentChooser } from '../../../components';
import { NoAnswerError } from '../../../core/noAnswer';
import { messageOf } from '../../../core/utils';
import { callServer, UserRepository } from '../../../data';
import { GeneralActionTypes as General, type AppThunk } from '../../../store';

/** Texts by region, then by language. */
export type ByRegion = Record<string, Record<string, string | undefined> | undefined>;

export interface ShareTexts {
  before?: ByRegion;
  after?: ByRegion;
}

async function load() {
  const { referralCode } = await UserRepository.referralCode();
  // Without network the answer is an empty record.
  if (!referralCode) throw new NoAnswerError();
  return referralCode;
}

/** Loads the code by which friends join. Resolves with nothing when that fails. */
export const referralCode = (): AppThunk<Promise<unknown>> =>
  callServer(load, {
    began: { type: General.REFERRAL_CODE },
    succeeded: (payload) => ({ type: General.REFERRAL_CODE_SUCCESS, payload }),
    failed: (error) => ({ type: General.REFERRAL_CODE_FAIL, message: messageOf(error) }),
    refusals: 'untold',
  });

/** Opens the phone's own sheet with an invitation; `subject` is for mails. */
export const onShare =
  (shareTexts: ShareTexts | undefined, subject: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { referral, mainReducer } = getState();
    const { selectedRegion, selectedLanguage } = mainReducer;
    const words = (texts?: ByRegion) => texts?.[selectedRegion ?? '']?.[selectedLanguage ?? ''];
    const [before, after] = [words(shareTexts?.before), words(shareTexts?.after)];
    const text = before && after ? `${before} ${referral.code}\n ${after}` : referral.code;
    dispatch({ type: General.SHARE_REFERRAL_CODE });
    try {
      await IntentChooser.Share(text, subject);
      dispatch({ type: General.SHARE_REFERRAL_CODE_SUCCESS });
    } catch (error) {
      dispatch({ type: General.SHARE_REFERRAL_CODE_FAIL, message: messageOf(error) });
    }
  };
