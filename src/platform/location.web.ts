export { townPosition as location } from './townPosition';
