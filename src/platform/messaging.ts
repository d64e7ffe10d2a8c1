import { give } from './kit';

/** The customer-messaging service. */
export const changeUser = (customerToken: string) => give('messaging', 'change user', { customerToken });

export const sendCustomEvent = (name: string, properties?: Record<string, string | number | boolean>) =>
  give('messaging', name, properties);
