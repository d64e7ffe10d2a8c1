import { useEffect } from 'react';

import { useDebounced } from '../../../components/useDebounced';
import { useAppDispatch, useAppSelector, type AddressSuggestion } from '../../../store';
import { fetchAutoComplete, SHORTEST_TERM } from './placeActions';

const PAUSE = 800;
/** The suggestions for the typed text, which are loaded when the customer pauses. */
export function useSuggestions(): AddressSuggestion[] {
  const dispatch = useAppDispatch();
  const { searchTerm, searchResult } = useAppSelector((state) => state.locations);
  const suggest = useDebounced(() => dispatch(fetchAutoComplete()), PAUSE);

  useEffect(() => {
    // When the text is emptied before the pause is over, this clears the list.
    if (searchTerm.length >= SHORTEST_TERM) suggest();
  }, [searchTerm, suggest]);

  return Array.isArray(searchResult) ? searchResult : [];
}
