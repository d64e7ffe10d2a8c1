/** A setting from the page's address. It is kept for reloads, whose address may lack it. */
export function pageSetting(name: string) {
  const given = new URLSearchParams(location.search).get(name);
  if (given) sessionStorage.setItem(name, given);
  return given || sessionStorage.getItem(name);
}
