import { Share } from 'react-native';

/** Resolves when the sheet closes, whether the customer shared or not; rejects when it can't open. */
export const openShareSheet = (message: string, title: string) => Share.share({ message, title }, { subject: title });
