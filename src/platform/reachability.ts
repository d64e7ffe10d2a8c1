import NetInfo from '@react-native-community/netinfo';

// The state of the phone's own connection is enough: no other company's server is asked.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const isConnected = async () => (await NetInfo.fetch()).isConnected === true;

/** Tells the current state at once and each change after it. Returns the function that ends the listening. */
export const onChange = (listener: (connected: boolean) => void) =>
  NetInfo.addEventListener(({ isConnected: connected }) => {
    if (connected !== null) listener(connected);
  });
