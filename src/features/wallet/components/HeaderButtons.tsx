import { HeaderRight, RoundButton, RoundButtonRow, useAction } from '@/components';
import { useTranslation } from '@/i18n';
import { device } from '@/platform/device';
import { tID } from '@/shared/testId';
import { colors } from '@/theme';

const testID = 'wallet-digital-wallet-card-detail';
const color = colors['ks-action-color'];

/** Puts a card's share and edit buttons in the top bar. */
export function HeaderButtons({ onShare, onEdit }: { onShare?: () => Promise<void>; onEdit: () => void }) {
  const { t } = useTranslation('wallet');
  const share = useAction(onShare);
  return (
    <HeaderRight>
      <RoundButtonRow>
        {onShare && (
          <RoundButton
            icon={device.system === 'ios' ? 'share-iOS' : 'share'}
            color={color}
            accessibilityLabel={t('header.shareButton.a11yLabel')}
            onPress={share.run}
            {...tID('share-button', { testID })}
          />
        )}
        <RoundButton
          icon="pencil"
          color={color}
          accessibilityLabel={t('header.iconButton.a11yLabel')}
          onPress={onEdit}
          {...tID('add-file-button', { testID })}
        />
      </RoundButtonRow>
    </HeaderRight>
  );
}
