/** How to fetch the file of each screen, by route name. The navigators fill this in. */
export const screenFiles = new Map<string, () => Promise<void>>();

/** Fetches a screen's file ahead, so that the screen is there at once when it opens. A failure is met when it does. */
export const fetchScreen = async (name: string) => screenFiles.get(name)?.().catch(console.warn);
