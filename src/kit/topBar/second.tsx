import type { ComponentProps } from 'react';

import { useTranslation } from '@/i18n';
import { typography } from '@/theme';

import { TopBar, type TopBarProps } from './TopBar';
import { TopBarButton } from './TopBarButton';

const textSize = typography['ks-sm-font-size'];

/** The header of the app's stacks, below the tab navigator's status bar strip. */
export function SecondTopBar(
  props: Pick<TopBarProps, 'navigation' | 'route' | 'options' | 'topBarStyle' | 'testID'>,
) {
  const { t } = useTranslation('nav');
  return (
    <TopBar
      {...props}
      role="button"
      backTitle={t('topBarNav.back.title')}
      textSize={textSize}
      titleLines={2}
      modInset={false}
    />
  );
}

export const SecondTopBarButton = (props: ComponentProps<typeof TopBarButton>) => (
  <TopBarButton textSize={textSize} {...props} />
);
