import { SmartCardActionTypes as SmartCard } from '../actionTypes';
import { copy, from, slice } from '../slice';

export const SmartCardReducer = slice(
  { isLoading: false, smartCard: '', errorMessage: '' as string | undefined },
  {
    [SmartCard.SET_SMART_CARD]: { isLoading: true },
    [SmartCard.SET_SMART_CARD_SUCCESS]: { isLoading: false, errorMessage: '' },
    [SmartCard.SET_SMART_CARD_FAIL]: { isLoading: false, ...copy('errorMessage') },
    [SmartCard.CLEAR_SMART_CARD_INPUT]: { errorMessage: '', smartCard: '' },
    [SmartCard.CLEAR_SMART_CARD_ERRORS]: { errorMessage: '' },
    [SmartCard.CHANGE_SMART_CARD_VALUE]: { smartCard: from('value') },
  },
);
