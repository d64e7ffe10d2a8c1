import { isIsland, ISLAND_EDITION, MAIN_EDITION } from '../../core/editions';
import { openStorePage } from '../../platform/openers';
import { askForReview } from '../../platform/storeReview';
import type { AppThunk } from '../../store';

/** The app that the customers of this edition review. */
const app = isIsland ? ISLAND_EDITION : MAIN_EDITION;

/** Asks a customer who liked the ride to review the app: within the app, or in the store. */
export const reviewInStore = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  if (await askForReview().catch(() => false)) return;
  await openStorePage(getState().admin.settings?.iOSAppstoreLink, app, true).catch(console.warn);
};
