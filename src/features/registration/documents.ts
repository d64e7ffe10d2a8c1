import { showCustomMessage } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { UserRepository, type RegistrationCustomer } from '../../data';
import { Actions } from '../../navigation/service';
import type { AppThunk } from '../../store';
import { setLoader } from './onboardingFields';

/** What a picture shows, by the server's numbers. */
export const LICENCE_FRONT = 0;
export const LICENCE_BACK = 1;
export const FACE = 37;

const IMAGE = 0;

interface Picture {
  base64: string;
  documentType: number;
  mediaType?: string;
  /** Whose it is, while a registration is in progress. */
  customer?: RegistrationCustomer;
}

/** After a longer wait a lost upload is reported instead of sent again. */
const PATIENCE = 10_000;

/**
 * Hands in a picture and gives the id that the server keeps it by, or nothing when the server didn't take it. Pictures
 * are large, and get lost: one without an id is sent once more.
 */
export async function storePicture({ base64, documentType, mediaType = 'image/jpg', customer }: Picture) {
  const send = () => UserRepository.uploadDocument(base64, IMAGE, mediaType, documentType, customer);
  const begun = Date.now();
  try {
    const id = await send();
    if (id) return id;
  } catch (error) {
    if (!(error instanceof NoAnswerError) || Date.now() - begun > PATIENCE) throw error;
  }
  return send();
}

/**
 * Stores pictures while the page waits, and goes on from there. When one is lost, page and pictures stay: the next press
 * sends what is missing.
 */
export const storePictures =
  <Ids>(send: () => Promise<Ids>, goOn: (ids: Ids) => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const askedFrom = Actions.currentScene();
    dispatch(setLoader(true));
    try {
      const ids = await send();
      if (Actions.currentScene() === askedFrom) {
        goOn(ids);
        return;
      }
    } catch (error) {
      showCustomMessage(error);
    }
    dispatch(setLoader(false));
  };
