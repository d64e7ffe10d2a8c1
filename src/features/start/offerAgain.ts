import { noInternet } from '../../core/noInternet';
import { showAlert } from '../../platform/systemAlert';

/** A link is gone once it was followed: when the line was down, only this leads to it again. */
export function offerAgain(follow: () => unknown) {
  const { alertTitle, alertMessage, again, cancel } = noInternet();
  showAlert(alertTitle, alertMessage, [
    { text: again, onPress: () => void follow() },
    { text: cancel, style: 'cancel' },
  ]);
}
