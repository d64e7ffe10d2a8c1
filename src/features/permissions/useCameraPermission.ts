import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { check, request, type PermissionAnswer, type Rationale } from '../../platform/permissions';
import { Permissions } from './permissionIds';

const rationale: Rationale = {
  title: 'Permission to use camera',
  message: 'We need your permission to use your camera',
  buttonPositive: 'Ok',
  buttonNegative: 'Cancel',
};

/**
 * Whether the app may use the camera. Undefined while the customer is being asked. It follows changes in the system's
 * settings.
 */
export function useCameraPermission() {
  const [isAllowed, setAllowed] = useState<boolean>();
  useEffect(() => {
    const tell = (answer: Promise<PermissionAnswer>) => {
      answer.then((status) => setAllowed(status === 'granted')).catch(() => setAllowed(false));
    };
    tell(request(Permissions.CAMERA, rationale));
    const lookAgain = (state: string) => state === 'active' && tell(check(Permissions.CAMERA));
    const subscription = AppState.addEventListener('change', lookAgain);
    return () => subscription.remove();
  }, []);
  return isAllowed;
}
