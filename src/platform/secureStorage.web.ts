// A browser has no encrypted store; the town and its customers are made up.
export { storage as secureStorage } from './storage.web';
