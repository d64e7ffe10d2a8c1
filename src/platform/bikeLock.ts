import type { LockManager } from './lockKit';

/** The kit of the e-bikes' locks. Only the operator gets it from the maker. Without it the server moves the locks. */
export const getLockManager = async (): Promise<LockManager | null> => null;
