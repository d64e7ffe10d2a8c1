import { playCarOpenBeep } from '../../platform/sound';
import type { AppThunk } from '../../store';

/** The beep of doors that have just locked or opened. */
export const playLockUnlockSound = (): AppThunk => () => {
  try {
    playCarOpenBeep();
  } catch (error) {
    console.warn('failed to load the sound', error);
  }
};
