export { TavroText as Text } from '../TavroText';
