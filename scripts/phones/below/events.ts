/** What native code can call in the app, by name. */
const callable = new Map<string, () => any>();

export const registerCallableModule = (name: string, make: () => object) => void callable.set(name, make);

export const callApp = (name: string) => callable.get(name)!();

/** Tells the app of something that happened to the phone. */
export const emit = (event: string, data?: unknown) => callApp('RCTDeviceEventEmitter').emit(event, data);
