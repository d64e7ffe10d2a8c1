/** A setting handed over in the page's address. It outlives reloads, which may come without it. */
export function pageSetting(name: string) {
  const given = new URLSearchParams(location.search).get(name);
  if (given) sessionStorage.setItem(name, given);
  return given || sessionStorage.getItem(name);
}
