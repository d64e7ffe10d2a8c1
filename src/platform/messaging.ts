import { give } from './kit';

/** The customer-messaging service. */
export const changeUser = (userId: string) => give('messaging', 'change user', { userId });

export const sendCustomEvent = (name: string, properties?: Record<string, string | number | boolean>) =>
  give('messaging', name, properties);
