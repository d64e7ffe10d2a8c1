/**
 * In browsers, what a link of the attribution service told the app when it opened it. On phones the service's own kit
 * tells it.
 */
export const takeCampaign = (): Record<string, string> | null => null;
