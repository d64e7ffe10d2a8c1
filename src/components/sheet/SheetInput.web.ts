/** The library's own field fails in browsers when it is left, and needn't make room for a keyboard there. */
export { TextInput as SheetInput } from 'react-native';
