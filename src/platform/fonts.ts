import { loadAsync } from 'expo-font';

/** Fonts by the family names that styles use. */
export const loadFonts = (files: Record<string, number>, _isAwaited = true): Promise<void> => loadAsync(files);
