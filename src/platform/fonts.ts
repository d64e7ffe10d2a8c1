import { loadAsync } from 'expo-font';

/** Fonts by the family names that styles use. */
export const loadFonts = (files: Record<string, number>): Promise<void> => loadAsync(files);
