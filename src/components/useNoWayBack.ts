import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onBack } from '../platform/backHandler';

const stay = () => true;

/** The phone's back button does nothing while the screen is in front. With false it leads back as usual. */
export const useNoWayBack = (isKept = true) =>
  useFocusEffect(useCallback(() => (isKept ? onBack(stay) : undefined), [isKept]));
