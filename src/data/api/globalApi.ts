import { entry } from '../../core/kinds';
import { answered, http } from '../client';
import type { Id } from '../types';
import { ask200, respond, withQuery } from './call';

interface PlatformParams {
  EnvironmentName?: string;
}

let platformParams: PlatformParams | undefined;

/** One row for each call about what is the same for all customers. */
export const GlobalApi = {
  contactUs: (subject: string, email: string, cellPhone: string, description: string) =>
    respond('POST', '/Global/ContactUs', { email, subject, cellPhone, description }),
  async getPlatformParams() {
    const known = platformParams ?? (await ask200(entry<PlatformParams>(), 'GET', '/Global/getPlatformParams'));
    if (known?.EnvironmentName) platformParams = known;
    return known;
  },
  getLegalData: async (regionId: Id) => {
    const headers = { Accept: 'text/html, application/json, text/plain, */*' };
    return (await answered(http.get<string>(withQuery('/Global/GetLegalDocuments', { regionId }), { headers }))).data;
  },
};
