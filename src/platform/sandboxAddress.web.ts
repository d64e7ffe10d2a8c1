import { pageSetting } from './pageSetting';

export const sandboxAddress: string = pageSetting('operator') ?? location.origin;
export const configurationService = sandboxAddress;
export const hubService = sandboxAddress;
export const stagingConfigurationService = sandboxAddress;
