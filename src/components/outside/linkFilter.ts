import { platformName } from '../../platform/device';
import { openUrl } from '../../platform/openers';

/** The origins that a page inside the app may load. */
export const originWhitelist =
  platformName === 'ios' ? ['http://*', 'https://*', 'intent://*', 'mailto:*', 'tel:*'] : ['*'];

const IN_PAGE = /^(https?|about|data|blob):/;

/** Android's pages write bank://pay as intent://pay#Intent;scheme=bank;…;end. */
const withOwnScheme = (url: string) => url.replace(/^intent:\/\/(.*?)#Intent;(?:.*;)?scheme=([^;]+);.*$/, '$2://$1');

/** A bank's page ends on the scheme of one edition, whichever is running. */
export const isReturn = (url: string) => /^(tavro|tavroostrel|quarvel):/i.test(url);

/** Links to mail, phone and other applications, such as a bank's, go to the system; all else loads in the page. */
export function onShouldStartLoadWithRequest({ url }: { url: string }) {
  if (IN_PAGE.test(url)) return true;
  openUrl(withOwnScheme(url)).catch(() => undefined);
  return false;
}
