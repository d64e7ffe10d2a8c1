export const getAdvertisingId = async () => null;
