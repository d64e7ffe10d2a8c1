export { setRegStateCounter } from './reviewPoll';
