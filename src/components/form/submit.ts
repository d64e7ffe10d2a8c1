import { createContext, useContext } from 'react';

/** What the button of the page does, for the keyboard's own key. */
export const Submit = createContext(() => {});
export const useSubmit = () => useContext(Submit);
