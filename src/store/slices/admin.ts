import { DbActionTypes } from '../actionTypes';
import { settingsKind, type AdminSettings } from '../settings';
import { payload, slice } from '../slice';

export interface AdminStyles {
  font?: string;
  colors?: Record<string, any>;
}

interface MarkerSettings {
  markerColorA2A?: string;
  markerColorA2B?: string;
  markerSVGA2A?: string;
  markerSVGA2B?: string;
}

interface AdminState {
  /** A configuration has been applied. */
  isInit: boolean;
  translations: Record<string, string>;
  settings: AdminSettings;
  styles: AdminStyles;
  markers: MarkerSettings;
  version: number;
  faq: Record<string, any>;
  operator?: string;
}

const initial: AdminState = {
  isInit: false,
  translations: {},
  settings: { carSharingServices: { roundTrip: true, oneWay: true }, addCreditCardFlag: null },
  styles: {},
  markers: {},
  version: 0,
  faq: {},
};

function createMarkerSettings(styles?: AdminStyles): MarkerSettings {
  const colors = styles?.colors;
  if (!colors) return {};
  return {
    ...(colors.isColorA2A === true && { markerColorA2A: colors.colorA2A }),
    ...(colors.isColorA2B === true && { markerColorA2B: colors.colorA2B }),
    markerSVGA2A: colors.svgA2A,
    markerSVGA2B: colors.svgA2B,
  };
}

export const admin = slice(initial, {
  [DbActionTypes.ADMIN_INIT_SUCCESSFULLY]: (state, { payload: configuration }) => ({
    isInit: true,
    translations: configuration.translations,
    settings: settingsKind(configuration.settings) ?? state.settings,
    styles: configuration.styles,
    markers: createMarkerSettings(configuration.styles),
    version: configuration.version,
    faq: configuration.frequentlyAskedQuestions,
    operator: configuration.operator,
  }),
  [DbActionTypes.CHANGE_GET_ALL_VEHICLES]: { settings: payload },
});
