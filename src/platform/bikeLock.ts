import type { LockManager } from './lockKit';

/** The kit of the e-bikes' locks. Its maker gives it to the operator alone; without it the server moves the locks. */
export const getLockManager = async (): Promise<LockManager | null> => null;
