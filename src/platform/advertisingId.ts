import { getAdvertisingId as read } from 'expo-tracking-transparency';

/** Null when the customer doesn't allow tracking. */
export const getAdvertisingId = async (): Promise<string | null> => read();
