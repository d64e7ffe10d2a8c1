import { number, text, type Calls } from '../call';
import { regionsAround } from '../world/editions';
import { enums } from '../world/enums';
import { stateOf } from '../world/world';

export const bluetoothLog = stateOf(() => [] as unknown[]);

export const calls: Calls = {
  'GET /Global/getPlatformParams': () => ({ EnvironmentName: 'sandbox' }),

  'GET /Global/GetEnums': ({ language }) => [{ allEnums: enums(language) }],

  'GET /Global/GetRegionsByLocation': ({ headers, query }) =>
    regionsAround(headers['x-tavro-device-source'], {
      latitude: number(query.Latitude),
      longitude: number(query.Longitude),
    }),

  /** The log of the phones' Bluetooth. */
  'POST /Kopa': ({ world, body }) => {
    bluetoothLog(world).push(...Object.values(body));
    return true;
  },

  'POST /Global/ContactUs': ({ body }) => text(body.description) !== '',
};
