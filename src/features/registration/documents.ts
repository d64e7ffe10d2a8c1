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
  /** The newcomer whose picture it is, during a registration. */
  customer?: RegistrationCustomer;
}

/** A lost upload that took longer than this isn't sent again by itself. */
const PATIENCE = 10_000;

/**
 * Sends a picture and resolves with its id on the server, or with nothing when the server refused it. Pictures are
 * large and get lost easily, so one without an id is sent a second time.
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
 * Sends pictures while the page waits, and then goes on. When one gets lost, the page and the pictures stay, and the
 * next press sends what is missing.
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
