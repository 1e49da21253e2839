import { createContext, type ReactNode, type RefObject, useContext, useRef } from 'react';

import { LoginModal, type LoginModalHandle } from './LoginModal';

const LoginContext = createContext<{ ref: RefObject<LoginModalHandle | null> }>({ ref: { current: null } });

/** Provides one sign-in sheet that any screen can open. It is rendered outside the navigation. */
export function LoginProvider({ children }: { children: ReactNode }) {
  const ref = useRef<LoginModalHandle>(null);
  return (
    <LoginContext value={{ ref }}>
      {children}
      <LoginModal ref={ref} />
    </LoginContext>
  );
}

export const useLoginContext = () => useContext(LoginContext);
