export { saveA2AConsts } from './limits';
