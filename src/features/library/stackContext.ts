import { createContext } from 'react';

/** What the library's stack tells its connection screen. */
export const LibraryStackContext = createContext({
  /** Where the library's sign-in sends the verifier. Not a route param, because any link can set those. */
  redirectUrl: '',
  /** Turns true in the render that registers the connected screens. */
  isConnected: false,
});
