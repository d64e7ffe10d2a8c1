import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { check, request } from '../../../platform/permissions';
import { Permissions } from './permissionIds';

const rationale = {
  title: 'Permission to use camera',
  message: 'We need your permission to use your camera',
  buttonPositive: 'Ok',
  buttonNegative: 'Cancel',
};

/** Asks for the camera when its page is in front. Undefined until the customer has answered. */
export function useCameraPermission() {
  const isFocused = useIsFocused();
  const [isAllowed, setAllowed] = useState<boolean>();
  useEffect(() => {
    if (!isFocused) return undefined;
    const take = (asked: ReturnType<typeof check>) =>
      asked.then(
        (answer) => setAllowed(answer === 'granted'),
        () => setAllowed(false),
      );
    take(request(Permissions.CAMERA, rationale));
    // Back from the phone's settings.
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') take(check(Permissions.CAMERA));
    });
    return () => listener.remove();
  }, [isFocused]);
  return isAllowed;
}
