import AsyncStorage from '@react-native-async-storage/async-storage';

/** The plain key-value store of texts. In a browser it is the page's local storage. */
export const getItem = (key: string) => AsyncStorage.getItem(key);
export const setItem = (key: string, value: string) => AsyncStorage.setItem(key, value);
export const removeItem = (key: string) => AsyncStorage.removeItem(key);
export const multiRemove = (keys: string[]) => AsyncStorage.multiRemove(keys);
export const isEmpty = async () => (await AsyncStorage.getAllKeys()).length === 0;
