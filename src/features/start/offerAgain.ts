import { noInternet } from '../../core/noInternet';
import { showAlert } from '../../platform/systemAlert';

/** Offers to follow a link again after a lost connection. The phone hands a link out only once. */
export function offerAgain(follow: () => unknown) {
  const { alertTitle, alertMessage, again, cancel } = noInternet();
  showAlert(alertTitle, alertMessage, [
    { text: again, onPress: () => void follow() },
    { text: cancel, style: 'cancel' },
  ]);
}
