import { bundleId } from '../platform/device';
import { RegionId } from './operatorNumbers';

export interface EditionColors {
  primary: string;
  secondary: string;
  textColor: string;
  button: string;
  gray: string;
  error: string;
  version: number;
  lightBackground?: string;
  link?: string;
}

export interface Edition {
  colors: EditionColors;
  A2A_CAR_ID: number;
  A2B_CAR_ID: number;
  A2B_MOPED_ID?: number;
  settings: { referral: boolean };
  overRideBundleId: string;
}

/** The edition keys: the bundle identifiers in the one spelling that the app compares with. */
export const MAIN_EDITION = 'vantik.Tavro';
export const ISLAND_EDITION = 'vantik.Tavro.ostrel';
export const CITY_EDITION = 'com.mirvo.quarvel';
export const REGIONAL_EDITIONS = ['com.yelko.android', 'de.yelko-sharing.app'] as const;

const navy = '#1f1f68';
const shared = { gray: '#9b9b9b', error: 'red', version: 1 };
const green = { primary: '#8ac75a', secondary: '#02CDF5', textColor: '#003b89', button: '#003b89', ...shared };
const settings = { referral: true };

const regional = { colors: green, A2A_CAR_ID: 710, A2B_CAR_ID: 62, settings };

const editions: Record<string, Omit<Edition, 'overRideBundleId'>> = {
  [MAIN_EDITION]: {
    colors: {
      primary: navy,
      secondary: '#02CDF5',
      textColor: navy,
      button: navy,
      ...shared,
      lightBackground: '#E3F0FF',
      link: '#1566c2',
    },
    A2A_CAR_ID: 710,
    A2B_CAR_ID: 62,
    settings,
  },
  [ISLAND_EDITION]: {
    colors: { primary: navy, secondary: '#EE2664', textColor: navy, button: navy, ...shared },
    A2A_CAR_ID: 314,
    A2B_CAR_ID: 153,
    A2B_MOPED_ID: 187,
    settings,
  },
  [CITY_EDITION]: { colors: { ...green, link: '#1566c2' }, A2A_CAR_ID: 710, A2B_CAR_ID: 62, settings },
  [REGIONAL_EDITIONS[0]]: regional,
  [REGIONAL_EDITIONS[1]]: regional,
};

/** The region of each edition that has one of its own. */
export const homeRegions: Record<string, number> = {
  [MAIN_EDITION]: RegionId.dorvia,
  [ISLAND_EDITION]: RegionId.quenza,
  [CITY_EDITION]: RegionId.quarvel,
};

const exactOnly: string[] = [MAIN_EDITION, ISLAND_EDITION];

function editionOf(id: string): Partial<Edition> {
  const key = exactOnly.includes(id) ? id : id.toLowerCase();
  return editions[key] ? { ...editions[key], overRideBundleId: key } : {};
}

/**
 * The edition this build was published as. An unknown bundle identifier leaves it without colours
 * and without a key, so every colour read from it is absent.
 */
export const conf = { colors: {}, settings: {}, ...editionOf(bundleId) } as Edition;

/** The pale ground behind pictures, in a tint of the edition's first colour. */
export const pale = conf.colors.lightBackground ?? (conf.colors.primary === navy ? '#E3F0FF' : '#E4F2D9');

/** The key by which the configuration service knows the edition. */
export const overRideBundleId = conf.overRideBundleId;

export const isMain = overRideBundleId === MAIN_EDITION;
export const isIsland = overRideBundleId === ISLAND_EDITION;
export const isCity = overRideBundleId === CITY_EDITION;

export const Environment = {
  Config: (): Edition | undefined => (conf.overRideBundleId ? conf : undefined),
};

/** Tint of the map icons by edition key; callers fall back to `default`. */
export const operatorColors: Record<string, string> = {
  [MAIN_EDITION]: '#3DC5E8',
  [ISLAND_EDITION]: '#382890',
  default: '#9b9b9b',
};
