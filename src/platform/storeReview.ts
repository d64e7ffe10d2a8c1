import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Lets the phone ask for a review within the app. Resolves with false where it can't. */
export async function askForReview(): Promise<boolean> {
  if (!(await isAvailableAsync())) return false;
  await requestReview();
  return true;
}
