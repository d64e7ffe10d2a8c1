// A browser has no encrypted store; the town and its customers are made up.
export { getItem, multiRemove, removeItem, setItem } from './storage';
