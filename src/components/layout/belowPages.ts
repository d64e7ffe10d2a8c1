import { createContext } from 'react';

/** How much of the window lies below the pages: Android's own buttons. A keyboard's height counts from the window's edge. */
export const BelowPages = createContext(0);
