import { useEffect } from 'react';

import { useDebounced } from '../../../components/useDebounced';
import { useAppDispatch, useAppSelector, type AddressSuggestion } from '../../../store';
import { fetchAutoComplete, SHORTEST_TERM } from './placeActions';

const PAUSE = 800;
/** The addresses suggested for what is typed: asked for once the customer pauses. */
export function useSuggestions(): AddressSuggestion[] {
  const dispatch = useAppDispatch();
  const { searchTerm, searchResult } = useAppSelector((state) => state.locations);
  const suggest = useDebounced(() => dispatch(fetchAutoComplete()), PAUSE);

  useEffect(() => {
    // A term emptied before the pause is over clears the list then.
    if (searchTerm.length >= SHORTEST_TERM) suggest();
  }, [searchTerm, suggest]);

  return Array.isArray(searchResult) ? searchResult : [];
}
