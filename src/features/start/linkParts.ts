/** A link without its scheme: the path that names a route. */
export const pathOf = (link: string) => link.replace(/.*?:\/\//g, '');

/** The code of the vehicle that a link stands for. */
export const vehicleIn = (link: string) => (link.includes('RESERVATION') ? /\bv=[^&#]*/.exec(link)?.[0] : undefined);

/** The raw values of a link's query; a later name replaces an earlier one. */
const queryOf = (link: string): Record<string, string | undefined> =>
  Object.fromEntries([...link.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, name, value]) => [name, value]));

/** The tokens of a link that signs its bearer in. */
export function loginPairOf(link: string) {
  const { r: refreshToken, t: token } = queryOf(link);
  return link.includes('login') && refreshToken && token ? { refreshToken, token, userName: '' } : undefined;
}
