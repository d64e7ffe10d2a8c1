import { Actions } from '../../navigation/service';
import { logContentCardClicked, logContentCardDismissed } from '../../platform/messaging';
import { canOpenUrl, openUrl } from '../../platform/openers';
import type { AppThunk, CreditOffer } from '../../store';
import { getBrazeCredits } from './creditDetails';

async function open({ url, title, openURLInWebView }: CreditOffer) {
  if (!url) {
    console.warn('Cant open this url');
    return;
  }
  if (!(await canOpenUrl(url))) return;
  if (openURLInWebView) Actions.webViewPage({ link: url, title, onBackPressed: Actions.pop });
  else await openUrl(url);
}

/** Opens the page to which an offer leads, and removes the offer unless it is pinned. */
export const openOffer =
  (offer: CreditOffer): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await open(offer).catch(console.warn);
    if (!offer.pinned) await logContentCardDismissed(offer.id).catch(console.warn);
    logContentCardClicked(offer.id);
    dispatch(getBrazeCredits());
  };
