import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import { useTranslation } from '@/i18n';
import { KsUiModal } from '@/kit/second';
import { InTopWindow } from '@/platform/windows';
import { tID } from '@/shared/testId';
import type { LoginMethod } from '@/store';

import { LoginChooser } from './LoginChooser';
import { type SignInEvents, useSignIn } from './useSignIn';

export type LoginModalHandle = {
  /** `onSuccess` applies only to this opening and runs at most once. */
  showModal(options?: { onSuccess?: () => void }): void;
};

type Props = SignInEvents & {
  /** Called after the sheet has closed, with whether a sign-in succeeded since the previous call. */
  onHide?: (result: { success: boolean }) => void;
  ref?: Ref<LoginModalHandle>;
  testID?: string;
};

/** The sign-in methods in a sheet, opened through its ref. Closing the sheet doesn't cancel an attempt. */
export function LoginModal({ ref, onSuccess, onError, onHide, testID }: Props) {
  const { t } = useTranslation();
  const [isVisible, setIsVisible] = useState(false);
  const { signIn, busyMethod } = useSignIn();
  const opening = useRef<{ onSuccess?: () => void }>({});
  const hasSucceeded = useRef(false);

  useImperativeHandle(ref, () => ({
    showModal: (options) => {
      opening.current = { onSuccess: options?.onSuccess };
      setIsVisible(true);
    },
  }));

  async function choose(method: LoginMethod) {
    const opened = opening.current;
    hasSucceeded.current = await signIn(method, {
      onError,
      onSuccess: () => {
        const callBack = opened.onSuccess;
        opened.onSuccess = undefined;
        callBack?.();
        return onSuccess?.();
      },
    });
    setIsVisible(false);
  }

  function reportHiding() {
    onHide?.({ success: hasSucceeded.current });
    hasSucceeded.current = false;
  }

  return (
    <InTopWindow isOpen={isVisible}>
      <KsUiModal
        isVisible={isVisible}
        accessibilityLabel={t('loginModal.login.a11yLabel')}
        onBackPress={() => setIsVisible(false)}
        onModalHide={reportHiding}
        {...tID('login-modal', { testID })}
      >
        <LoginChooser busyMethod={busyMethod} onChoose={choose} />
      </KsUiModal>
    </InTopWindow>
  );
}
