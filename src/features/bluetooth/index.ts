export { BLEApi, logBleEvents } from './bleApi';
