/** Hard to guess; phones have no `crypto` of their own. */
export { getRandomBytes } from 'expo-crypto';
