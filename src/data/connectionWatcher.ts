import { noInternet, setMessageLanguage } from '../core/noInternet';
import { onChange } from '../platform/reachability';
import { restart } from '../platform/restart';
import { showAlert, type AlertButton } from '../platform/systemAlert';
import { isBleRideStored } from './bleRide';
import { UserDbController } from './userDb';

interface NoInternet {
  title: string;
  message: string;
  cancel?: string;
}

function lost(): NoInternet {
  const { alertTitle: title, alertMessage: message, cancel } = noInternet();
  return { title, message, cancel };
}

/** Tells the customer when the connection is lost, unless a ride can go on without it. */
export const NetworkManager = {
  isConnected: true,
  isAlertVisible: false,

  /** Called once, when the app starts. Returns the function that ends the watch. */
  init: () =>
    onChange((connected) => {
      const wasConnected = NetworkManager.isConnected;
      NetworkManager.isConnected = connected;
      if (wasConnected && !connected && !NetworkManager.isAlertVisible) NetworkManager.handleConnectionLost();
    }),

  async handleConnectionLost() {
    const isRideStored = await isBleRideStored().catch((error: unknown) => {
      console.warn('The stored ride could not be read', error);
      return false;
    });
    if (isRideStored) return;
    // An app that starts without a connection hears of that before it has read the language.
    setMessageLanguage(await UserDbController.getLanguage());
    NetworkManager.showNoInternetAlert();
  },

  /** The start passes texts of its own. Only one alert is open at a time. */
  showNoInternetAlert({ title, message, cancel }: NoInternet = lost()) {
    if (NetworkManager.isAlertVisible) return;
    NetworkManager.isAlertVisible = true;
    const onDismiss = () => {
      NetworkManager.isAlertVisible = false;
    };
    const reload = () => {
      onDismiss();
      restart();
    };
    const buttons: AlertButton[] = [{ text: noInternet().reload, onPress: reload }];
    if (cancel) buttons.push({ text: cancel, style: 'cancel', onPress: onDismiss });
    showAlert(title, message, buttons, { cancelable: true, onDismiss });
  },
};
