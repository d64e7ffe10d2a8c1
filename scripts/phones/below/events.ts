/** The functions of the app that native code can call, by name. */
const callable = new Map<string, () => any>();

export const registerCallableModule = (name: string, make: () => object) => void callable.set(name, make);

export const callApp = (name: string) => callable.get(name)!();

/** Tells the app of an event on the phone. */
export const emit = (event: string, data?: unknown) => callApp('RCTDeviceEventEmitter').emit(event, data);
