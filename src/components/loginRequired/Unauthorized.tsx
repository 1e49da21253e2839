import { useRef, useState } from 'react';
import { View } from 'react-native';

import { KsUiLoginModal, type KsUiLoginModalHandle } from '@/components/login';
import { useTranslation } from '@/i18n';
import { KsUiAlert } from '@/kit/second';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

type Props = {
  title: string;
  accessibilityLabel?: string;
  subtitle?: string;
  testID?: string;
};

/** Explains what signing in gives access to, and shows a failed attempt. */
export function Unauthorized({ testID, ...texts }: Props) {
  const { t } = useTranslation();
  const modal = useRef<KsUiLoginModalHandle>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const invitation = {
    ...texts,
    buttonProps: {
      children: t('loginAlert.button.value'),
      accessibilityLabel: t('loginAlert.button.a11yLabel'),
    },
  };
  const failure = {
    title: t('errorLogin.title'),
    accessibilityLabel: t('errorLogin.title'),
    subtitle: t('errorLogin.body'),
    buttonProps: {
      children: t('errorLogin.button.label'),
      accessibilityLabel: t('errorLogin.button.a11yLabel'),
    },
  };
  const { buttonProps, ...message } = hasFailed ? failure : invitation;

  return (
    <>
      <View style={{ paddingHorizontal: spacing['ks-spacing-small'] }}>
        <KsUiAlert
          {...message}
          buttonProps={{ ...buttonProps, onPress: () => modal.current?.showModal() }}
          {...tID('unauthorized', { testID })}
        />
      </View>
      <KsUiLoginModal ref={modal} onError={setHasFailed} testID="your-family" />
    </>
  );
}
