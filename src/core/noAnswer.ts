/**
 * The server was asked to change or check something and no answer came. Whether it acted is unknown:
 * this is told as a lost connection, never as a refusal.
 */
export class NoAnswerError extends Error {
  constructor() {
    super('No answer');
    this.name = 'NoAnswerError';
  }
}
