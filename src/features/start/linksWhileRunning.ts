import type { AppThunk } from '../../store';
import { loginPairOf } from './linkParts';
import { isServiceLink, openLink } from './links';
import { loadUser } from './storedLogin';

/** Goes where a link leads that comes while the app runs. At a start the login follows its link by itself. */
export const handleDeepLinkNavigation =
  (link: string, user: unknown): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (user || isServiceLink(link) || !link.includes('login')) dispatch(openLink(link));
    else if (loginPairOf(link)) await dispatch(loadUser(link));
  };
