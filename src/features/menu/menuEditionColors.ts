import { CITY_EDITION, conf } from '../../core/editions';

const usual = { panel: '#171741', overlay: 'rgba(31, 31, 104, 0.83)' };
const own: Record<string, typeof usual> = {
  [CITY_EDITION]: { panel: conf.colors.button, overlay: 'rgba(138, 199, 90, 0.5)' },
};

/** The colours of the list of members: its ground, and the veil over the menu behind it. */
export const menuEditionColors = own[conf.overRideBundleId] ?? usual;
