/** The server has ended the customer's session for good. The sign-in page, which opens then, tells it: no toast does. */
export class SignedOutError extends Error {
  constructor(readonly response?: unknown) {
    super('Signed out');
    this.name = 'SignedOutError';
  }
}
