import { createContext } from 'react';

/** The URL to which the library's sign-in sends the verifier. Not a route param, because any link can set those. */
export const LibraryReturnUrl = createContext('');
