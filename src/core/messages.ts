import { NoAnswerError } from './noAnswer';
import { SignedOutError } from './signedOut';
import { translation } from './texts';

export interface ToastRequest {
  type: 'success' | 'error' | 'info';
  text1?: string;
  text2?: string;
  autoHide?: boolean;
  isRtl?: boolean;
  text1NumberOfLines?: number;
}

type ToastHost = (request: ToastRequest) => void;

const DEFAULT_TITLE = 'Error occurred';

/** What a customer reads when the phone is offline. */
export const NO_INTERNET = {
  title: 'sorry there is no internet connection.',
  message: 'please connect and try again.',
};

let host: ToastHost | undefined;
let isRtl = false;

/** The host that draws toasts registers here; returns the function that ends it. */
export function onToast(draw: ToastHost) {
  host = draw;
  return () => {
    if (host === draw) host = undefined;
  };
}

/** Set once at the start from the stored language. */
export function setToastRtl(rtl: boolean) {
  isRtl = rtl;
}

export const showToast = (request: ToastRequest) => host?.({ isRtl, ...request });

function failureText(error: unknown) {
  const code = (error as { response?: { data?: unknown } } | undefined)?.response?.data;
  const own = code === undefined || code === null || code === '' ? '' : translation(`error_customMessage_${code}`);
  return own || translation('error_customMessage_0');
}

/** Tells a failed server call in the customer's language. */
export function showCustomMessage(error: unknown) {
  if (error instanceof SignedOutError) return;
  if (error instanceof NoAnswerError) {
    const { title, message } = NO_INTERNET;
    showToast({ type: 'error', text1: title, text1NumberOfLines: 2, text2: message, autoHide: true });
    return;
  }
  showToast({
    type: 'error',
    text1: translation('error_customMessage_error') || DEFAULT_TITLE,
    text2: failureText(error),
    autoHide: true,
  });
}

export interface ToasterMessage {
  message?: string;
  description?: string;
  type?: string;
}

export function showToasterWithMessage({ message, description, type }: ToasterMessage) {
  showToast({
    type: type === 'error' || type === 'danger' ? 'error' : 'success',
    text1: message || DEFAULT_TITLE,
    text2: description,
    autoHide: false,
  });
}
