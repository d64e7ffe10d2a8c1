import { configurationService, stagingConfigurationService } from '../platform/sandboxAddress';

const API_PATH = '/api/v1';

export const AppConfig = {
  /** How often the state of running trips is fetched. */
  tavroState: { interval: 10000 },
  adminUrl: configurationService + API_PATH,
  stagingAdminUrl: stagingConfigurationService + API_PATH,
  /** While on, damage reports name the edition's test vehicles. */
  flavor: { debug: false },
};
