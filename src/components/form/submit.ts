import { createContext, useContext } from 'react';

/** What the button of the page does; a keyboard's own key does the same. */
export const Submit = createContext(() => {});
export const useSubmit = () => useContext(Submit);
