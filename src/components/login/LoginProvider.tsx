import { createContext, type ReactNode, type RefObject, useContext, useRef } from 'react';

export type LoginModalHandle = {
  /** `onSuccess` belongs to this opening alone and runs at most once. */
  showModal(options?: { onSuccess?: () => void }): void;
};

const LoginContext = createContext<{ ref: RefObject<LoginModalHandle | null> }>({ ref: { current: null } });

/** One sign-in modal for the whole app; any screen can open it. */
export function LoginProvider({ children }: { children: ReactNode }) {
  const ref = useRef<LoginModalHandle>(null);
  return <LoginContext value={{ ref }}>{children}</LoginContext>;
}

export const useLoginContext = () => useContext(LoginContext);
