export * from './credit';
export * from './customer';
export * from './map';
export * from './registration';
export * from './trip';
export * from './vehicle';
