import { useTranslation } from '@/i18n';
import { useAction } from '@/kit/base/useAction';
import type { IconName } from '@/kit/icon';
import { KsUiTopBarButton } from '@/kit/second';
import { device } from '@/platform/device';
import { rem } from '@/theme';

const icon: { name: IconName; size: number } =
  device.system === 'ios' ? { name: 'share-iOS', size: rem(1.6) } : { name: 'share', size: rem(1.4) };

type Props = {
  /** Calls `shareText` or `shareFiles`. Until it settles the button shows a loader; a failure is logged. */
  onShare: () => Promise<unknown>;
  testID?: string;
};

/** The top bar button that opens the share sheet. */
export function ShareButton({ onShare, testID }: Props) {
  const { t } = useTranslation('nav');
  const { run, isBusy } = useAction(onShare);
  return (
    <KsUiTopBarButton
      icon={icon.name}
      iconStyle={{ fontSize: icon.size }}
      a11yLabel={t('topBarNav.share.a11yLabel')}
      loading={isBusy}
      onPress={run}
      testID={testID}
    />
  );
}
