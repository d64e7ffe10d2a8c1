import { buildSettings } from './buildSettings';
import { takeCampaign } from './campaign';
import { give } from './kit';

type Parameters = Record<string, string | undefined>;
type Listener = (parameters: Parameters) => void;

export interface AttributionSettings {
  devKey: string;
  appId: string;
}

export interface StartOptions extends AttributionSettings {
  isDebug: boolean;
  onInstallConversionData: boolean;
  /** How many seconds the kit waits for the customer's answer about tracking. */
  timeToWaitForATTUserAuthorization: number;
}

const registered = ['vantik.Tavro', 'vantik.Tavro.ostrel', 'com.mirvo.quarvel', 'com.mirvo.QuarVel'];
const appOpenListeners = new Set<Listener>();

/** The build's keys; none for an edition that the service doesn't know. */
export function settingsFor(bundleId: string): AttributionSettings | undefined {
  if (!registered.includes(bundleId)) return undefined;
  const { devKey = '', appId = '' } = buildSettings.attribution ?? {};
  return { devKey, appId };
}

/** Calls the listener with the parameters of the link by which the app was installed. */
export function onInstallConversion(_listener: Listener) {
  return () => {};
}

/** Calls the listener with the parameters of each link of the service that opens the app. */
export function onAppOpen(listener: Listener) {
  appOpenListeners.add(listener);
  const campaign = takeCampaign();
  if (campaign) listener(campaign);
  return () => {
    appOpenListeners.delete(listener);
  };
}

/** For the service's kit, which will call it with each link that has opened the app. */
export function reportAppOpen(parameters: Parameters) {
  appOpenListeners.forEach((listener) => listener(parameters));
}

export async function start({ appId }: StartOptions) {
  give('attribution', 'start', { appId });
}

/** The kit's id of this installation; null without the kit. */
export const getInstallationId = async (): Promise<string | null> => null;

export function logEvent(name: string, values: Record<string, unknown>) {
  give('attribution', name, values);
}
