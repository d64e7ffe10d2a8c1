export { updateUserDetails } from './updateUserDetails';
