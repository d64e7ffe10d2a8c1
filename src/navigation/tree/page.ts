/** Phones have no address bar. */
export const showScene = (_name: string) => {};

export function showLanguage(_language: string) {}
