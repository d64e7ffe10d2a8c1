/** The server has ended the customer's session for good. Whoever throws this has told it, and opened a page to sign in. */
export class SignedOutError extends Error {
  constructor(readonly response?: unknown) {
    super('Signed out');
    this.name = 'SignedOutError';
  }
}
