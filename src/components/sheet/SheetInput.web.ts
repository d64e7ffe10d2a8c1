/** In browsers the library's own field fails when the customer leaves it, and there is no keyboard to make room for. */
export { TextInput as SheetInput } from 'react-native';
