import { NoAnswerError } from './noAnswer';
import { messageLanguage, noInternet } from './noInternet';
import { SignedOutError } from './signedOut';
import { translation } from './texts';

export interface ToastRequest {
  type: 'success' | 'error' | 'info';
  text1?: string;
  text2?: string;
  autoHide?: boolean;
  isRtl?: boolean;
  text1NumberOfLines?: number;
  /** How long it stays, in milliseconds; by itself 5 seconds. */
  duration?: number;
}

type ToastHost = (request: ToastRequest) => void;

const DEFAULT_TITLE = 'Error occurred';

let host: ToastHost | undefined;

/** The host that draws toasts registers here; returns the function that ends it. */
export function onToast(draw: ToastHost) {
  host = draw;
  return () => {
    if (host === draw) host = undefined;
  };
}

export const showToast = (request: ToastRequest) => host?.({ isRtl: messageLanguage() === 'he', ...request });

/** The text for a refusal. The error is its number, or a server's answer that holds the number. */
function failureText(error: unknown) {
  const code =
    typeof error === 'number' ? error : (error as { response?: { data?: unknown } } | undefined)?.response?.data;
  const own = code === undefined || code === null || code === '' ? '' : translation(`error_customMessage_${code}`);
  return own || translation('error_customMessage_0');
}

/**
 * Tells a failed server call in the customer's language. The text that explains becomes the title: "Error occurred"
 * would help nobody.
 */
export function showCustomMessage(error: unknown) {
  if (error instanceof SignedOutError) return;
  if (error instanceof NoAnswerError) {
    const { title, message } = noInternet();
    showToast({ type: 'error', text1: title, text2: message, autoHide: true });
    return;
  }
  const title = failureText(error) || translation('error_customMessage_error') || DEFAULT_TITLE;
  showToast({ type: 'error', text1: title, autoHide: true });
}

export interface ToasterMessage {
  message?: string;
  description?: string;
  type?: string;
}

export function showToasterWithMessage({ message, description, type }: ToasterMessage) {
  showToast({
    type: type === 'error' || type === 'danger' ? 'error' : 'success',
    text1: message || description || DEFAULT_TITLE,
    text2: message ? description : undefined,
    autoHide: false,
  });
}
