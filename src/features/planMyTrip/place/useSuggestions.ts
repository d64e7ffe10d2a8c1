import { useEffect, useRef } from 'react';

import { useAppDispatch, useAppSelector, type AddressSuggestion } from '../../../store';
import { fetchAutoComplete } from './placeActions';

const PAUSE = 800;
const SHORTEST_TERM = 3;

/** The addresses suggested for what is typed: asked for once the customer pauses. */
export function useSuggestions(): AddressSuggestion[] {
  const dispatch = useAppDispatch();
  const { searchTerm, searchResult } = useAppSelector((state) => state.locations);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // A term emptied before the pause is over clears the list then.
    if (searchTerm.length < SHORTEST_TERM) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => dispatch(fetchAutoComplete()), PAUSE);
  }, [searchTerm, dispatch]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return Array.isArray(searchResult) ? searchResult : [];
}
