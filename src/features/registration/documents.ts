import { NoAnswerError } from '../../core/noAnswer';
import { UserRepository, type RegistrationCustomer } from '../../data';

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

/**
 * Hands in a picture and gives the id that the server keeps it by, or nothing when the server didn't take it. Pictures
 * are large, and get lost: such a one is sent once more before that fails.
 */
export async function storePicture({ base64, documentType, mediaType = 'image/jpg', customer }: Picture) {
  const send = () => UserRepository.uploadDocument(base64, IMAGE, mediaType, documentType, customer);
  try {
    return await send();
  } catch (error) {
    if (error instanceof NoAnswerError) return send();
    throw error;
  }
}
