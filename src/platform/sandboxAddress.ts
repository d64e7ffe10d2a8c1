import { buildSettings } from './buildSettings';

/** The local operator on the developer's network; empty in a release. */
export const sandboxAddress: string = buildSettings.operator ?? '';

/** The configuration service's addresses, without the path. The local operator plays it where none is set. */
export const configurationService: string = buildSettings.configurationService ?? sandboxAddress;
export const hubService: string = buildSettings.hubService ?? sandboxAddress;
export const stagingConfigurationService: string = buildSettings.stagingConfigurationService ?? sandboxAddress;
