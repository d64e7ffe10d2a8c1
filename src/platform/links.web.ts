// The page's own address is no link into the app. `?link=tavro://…` plays one at the start,
// and `dispatchEvent(new CustomEvent('applink', { detail: 'tavro://…' }))` one that arrives later.
export const getLaunchLink = async (): Promise<string | null> => new URLSearchParams(location.search).get('link');

export function onLink(listener: (url: string) => void) {
  const hear = (event: Event) => listener((event as CustomEvent<string>).detail);
  addEventListener('applink', hear);
  return () => removeEventListener('applink', hear);
}
