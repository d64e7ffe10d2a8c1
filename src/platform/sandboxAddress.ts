import { buildSettings } from './buildSettings';

/** The local operator on the developer's network; empty in a release. */
export const sandboxAddress: string = buildSettings.operator ?? '';

/**
 * The address of the configuration service, without a path. Where none is set, the local operator plays the service.
 */
export const configurationService: string = buildSettings.configurationService ?? sandboxAddress;
export const hubService: string = buildSettings.hubService ?? sandboxAddress;
export const stagingConfigurationService: string = buildSettings.stagingConfigurationService ?? sandboxAddress;
