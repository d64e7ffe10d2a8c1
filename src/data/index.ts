export { answered, dropCustomerHeaders, http, isStageServer, maskedUrl, setCustomerHeaders } from './client';
export { deviceStorage } from './deviceStorage';
export { schemes } from './schemes';
export type * from './types';
export { UserDbController } from './userDb';
