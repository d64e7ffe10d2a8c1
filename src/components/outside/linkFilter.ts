import { platformName } from '../../platform/device';
import { openUrl } from '../../platform/openers';

/** The origins that a page inside the app may load. */
export const originWhitelist =
  platformName === 'ios' ? ['http://*', 'https://*', 'intent://*', 'mailto:*', 'tel:*'] : ['*'];

/** Mail and phone links go to the system; everything else loads in the page. */
export function onShouldStartLoadWithRequest({ url }: { url: string }) {
  if (!/^(mailto|tel):/.test(url)) return true;
  openUrl(url).catch(() => undefined);
  return false;
}
