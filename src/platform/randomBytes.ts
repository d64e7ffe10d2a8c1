/** Random bytes that are hard to guess. Phones have no `crypto` of their own. */
export { getRandomBytes } from 'expo-crypto';
