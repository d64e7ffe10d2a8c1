import { platformName } from '../../platform/device';
import { dial, openUrl, share } from '../../platform/openers';

type Coordinate = number | string;

const IOS_MAPS = 'http://maps.apple.com/';
const ANDROID_MAPS = 'https://www.google.com/maps/search/';

const isIos = platformName === 'ios';

/** Does nothing on phones without a maps application. */
const open = (url: string) => {
  openUrl(url).catch(() => undefined);
};

/** Hands the customer to the phone's own applications. */
export const IntentChooser = {
  Navigation(latitude: Coordinate, longitude: Coordinate, label: string) {
    const point = `${latitude},${longitude}`;
    const name = encodeURIComponent(label);
    open(isIos ? `${IOS_MAPS}?ll=${point}&q=${name}` : `${ANDROID_MAPS}?api=1&query=${point}&query_place_id=${name}`);
  },

  NavigationWithoutLocation: () => open(isIos ? 'maps:0,0' : 'geo:0,0'),

  Dialer: (phoneNumber: string) => dial(phoneNumber),

  Share: (message: string, title = '') => share(message, title),
};
