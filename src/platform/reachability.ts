import NetInfo from '@react-native-community/netinfo';

// Only the phone's own connection is looked at: otherwise the library asks another company's server.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const isConnected = async () => (await NetInfo.fetch()).isConnected === true;

/** Tells the current state at once and each change after it. Returns the function that ends the listening. */
export const onChange = (listener: (connected: boolean) => void) =>
  NetInfo.addEventListener(({ isConnected: connected }) => {
    if (connected !== null) listener(connected);
  });
