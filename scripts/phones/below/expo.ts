import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal';

// The native halves of Expo's kits extend its classes.
installExpoGlobalPolyfill();
