/** What a link of the attribution service told the app when it opened it; phones hear it from the service's own kit. */
export const takeCampaign = (): Record<string, string> | null => null;
