import Constants from 'expo-constants';

interface BuildSettings {
  scheme?: string;
  operator?: string;
  configurationService?: string;
  stagingConfigurationService?: string;
  hubService?: string;
  developerPanel?: boolean;
  iosStoreHost?: string;
  shortLinkHost?: string;
  scanPin?: string;
  attribution?: { devKey?: string; appId?: string };
}

/** What the build was given from outside; see `extra` in app.config.ts. */
export const buildSettings: BuildSettings = Constants.expoConfig?.extra ?? {};
