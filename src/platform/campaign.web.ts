/** `?campaign=registrationType%3D…%26region%3D…` plays a link of the attribution service, once. */
export function takeCampaign(): Record<string, string> | null {
  const address = new URL(location.href);
  const campaign = address.searchParams.get('campaign');
  if (!campaign) return null;
  address.searchParams.delete('campaign');
  history.replaceState(history.state, '', address);
  return Object.fromEntries(new URLSearchParams(campaign));
}
