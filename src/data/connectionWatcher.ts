import { onChange } from '../platform/reachability';
import { restart } from '../platform/restart';
import { showAlert } from '../platform/systemAlert';
import { isBleRideStored } from './bleRide';

const TITLE = 'No Internet Connection';
const MESSAGE = 'Sorry, there is no internet connection. Please connect and try again.';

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
    if (!isRideStored) NetworkManager.showNoInternetAlert();
  },

  showNoInternetAlert() {
    if (NetworkManager.isAlertVisible) return;
    NetworkManager.isAlertVisible = true;
    const onDismiss = () => {
      NetworkManager.isAlertVisible = false;
    };
    const reload = () => {
      onDismiss();
      restart();
    };
    const options = { cancelable: true, onDismiss };
    showAlert(
      TITLE,
      MESSAGE,
      [
        { text: 'Reload the app', onPress: reload },
        { text: 'Cancel', onPress: onDismiss },
      ],
      options,
    );
  },
};
