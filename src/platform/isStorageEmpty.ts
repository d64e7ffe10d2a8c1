import AsyncStorage from '@react-native-async-storage/async-storage';

/** True where the app has just been installed. */
export const isStorageEmpty = async () => (await AsyncStorage.getAllKeys()).length === 0;
