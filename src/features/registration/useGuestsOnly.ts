import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { Actions } from '../../navigation/service';
import { getState } from '../../store';

/** Whoever is signed in has nothing to register: the server would take the newcomer for this customer. */
export const useGuestsOnly = () =>
  useFocusEffect(
    useCallback(() => {
      if (getState().db.user) Actions.main({ type: 'reset' });
    }, []),
  );
