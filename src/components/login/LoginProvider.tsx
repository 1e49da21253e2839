import { createContext, type ReactNode, type RefObject, useContext, useRef } from 'react';

import { useTranslation } from '@/i18n';
import { useToast } from '@/kit/toast';

import { LoginModal, type LoginModalHandle } from './LoginModal';

const LoginContext = createContext<{ ref: RefObject<LoginModalHandle | null> }>({ ref: { current: null } });

/** Provides one sign-in sheet that any screen can open. It is rendered outside the navigation. */
export function LoginProvider({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const toast = useToast();
  const ref = useRef<LoginModalHandle>(null);
  // The component that opened the sheet may have unmounted.
  const report = (hasFailed: boolean) => {
    if (hasFailed) toast.show(t('errorLogin.body'), { type: 'error', closeable: true });
  };
  return (
    <LoginContext value={{ ref }}>
      {children}
      <LoginModal ref={ref} onError={report} />
    </LoginContext>
  );
}

export const useLoginContext = () => useContext(LoginContext);
