export * from './trip';
export * from './vehicle';
