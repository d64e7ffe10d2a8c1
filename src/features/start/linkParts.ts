/** A link without its scheme: the path that names a route. */
export const pathOf = (link: string) => link.replace(/.*?:\/\//g, '');

/** The code of the vehicle to which a link leads. */
export const vehicleIn = (link: string) => (link.includes('RESERVATION') ? /\bv=[^&#]*/.exec(link)?.[0] : undefined);

/** The values of a link's query, not decoded. When a name is there twice, the later value counts. */
const queryOf = (link: string): Record<string, string | undefined> =>
  Object.fromEntries([...link.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, name, value]) => [name, value]));

/** The tokens in a login link. */
export function loginPairOf(link: string) {
  const { r: refreshToken, t: token } = queryOf(link);
  return link.includes('login') && refreshToken && token ? { refreshToken, token, userName: '' } : undefined;
}
