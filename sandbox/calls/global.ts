import { number, text, type Calls } from '../call';
import { enums } from '../world/enums';
import { regionsAround } from '../world/regions';

export const calls: Calls = {
  'GET /Global/getPlatformParams': () => ({ EnvironmentName: 'sandbox' }),

  'GET /Global/GetEnums': ({ language }) => [{ allEnums: enums(language) }],

  'GET /Global/GetRegionsByLocation': ({ query }) => regionsAround(number(query.Latitude), number(query.Longitude)),

  'POST /Global/ContactUs': ({ body }) => text(body.description) !== '',
};
