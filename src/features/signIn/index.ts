import type { AppThunk } from '../../store';

/** Signs a customer in again by tokens. Comes with the sign-in screens. */
export const loginWithRefreshToken =
  (
    _token: string,
    _refreshToken: string,
    _vehicle: unknown,
    _userName: string,
    _callbackData: unknown,
    _route?: string,
    _onDone?: () => void,
  ): AppThunk =>
  () => {};
