import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { Actions } from '../../navigation/service';
import { getState } from '../../store';

/**
 * Leaves a page of the registration when a customer is signed in: the server would mix the newcomer up with this
 * customer.
 */
export const useGuestsOnly = () =>
  useFocusEffect(
    useCallback(() => {
      if (getState().db.user) Actions.main({ type: 'reset' });
    }, []),
  );
