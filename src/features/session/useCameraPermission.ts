import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { check } from '../../platform/permissions';
import { Permissions } from './position/permissionIds';
import { requestPermissionSafe } from './position/permissionManager';

/** Whether the app may use the camera; undefined while the customer is asked. Follows a change in the settings. */
export function useCameraPermission() {
  const [isAllowed, setAllowed] = useState<boolean>();
  useEffect(() => {
    const tell = (work: Promise<unknown>) => {
      work.then(() => setAllowed(true)).catch(() => setAllowed(false));
    };
    tell(requestPermissionSafe(Permissions.CAMERA));
    const lookAgain = async () => {
      if ((await check(Permissions.CAMERA)) !== 'granted') throw new Error('The camera is refused');
    };
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && tell(lookAgain()));
    return () => subscription.remove();
  }, []);
  return isAllowed;
}
