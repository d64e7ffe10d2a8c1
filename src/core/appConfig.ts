import * as addresses from '../platform/sandboxAddress';

const API_PATH = '/api/v1';

export const AppConfig = {
  /** How often the state of running trips is fetched. */
  tavroState: { interval: 10000 },
  get adminUrl() {
    return addresses.configurationService + API_PATH;
  },
  get stagingAdminUrl() {
    return addresses.stagingConfigurationService + API_PATH;
  },
  /** The real-time hub. */
  get hubUrl() {
    return `${addresses.hubService}/api/`;
  },
  /** Opens a chat when a phone number follows it. */
  chatUrl: 'https://wa.me/',
  /** While on, damage reports name the edition's test vehicles. */
  flavor: { debug: false },
};
