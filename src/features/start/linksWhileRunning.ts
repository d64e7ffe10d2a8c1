import type { AppThunk } from '../../store';
import { loginPairOf } from './linkParts';
import { isServiceLink, openLink } from './links';
import { loadUser } from './storedLogin';

/** Follows a link that comes while the app is running. At a start the login does this. */
export const handleDeepLinkNavigation =
  (link: string, user: unknown): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (user || isServiceLink(link) || !link.includes('login')) dispatch(openLink(link));
    else if (loginPairOf(link)) await dispatch(loadUser(link));
  };
