/** The server has ended the customer's session for good. The customer has been told, and a page to sign in is open. */
export class SignedOutError extends Error {
  constructor(readonly response?: unknown) {
    super('Signed out');
    this.name = 'SignedOutError';
  }
}
