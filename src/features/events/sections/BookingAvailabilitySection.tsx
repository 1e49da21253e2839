import { StyleSheet, View } from 'react-native';

import { type IconName, KsUiButton, KsUiContainer, KsUiModal, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { composeMail } from '@/shared/openOutside';
import type { EventItem } from '@/shared/records/events';
import { colors, colorsRaw, spacing } from '@/theme';

import { dial, openWebsite } from '../links';
import { detailId } from './parts';

/** The "Reserveer" bar and the sheet with the booking options. */
export function BookingAvailabilitySection({ bookingInfo }: Required<Pick<EventItem, 'bookingInfo'>>) {
  const { t } = useTranslation('events');
  const [isOpen, sheet] = useBoolean();
  const { phone, email, url, urlLabel } = bookingInfo;
  const title = t('detail.reservation.modal.header.value');

  const channel = (icon: IconName, label: string, onPress: () => unknown) => (
    <KsUiButton
      variant="secondary"
      modBlock
      modLarge
      icon={icon}
      iconPosition="after"
      accessibilityRole={icon === 'external' ? 'link' : 'button'}
      accessibilityLabel={label}
      onPress={onPress}
      {...detailId}
    >
      {label}
    </KsUiButton>
  );

  return (
    <View style={styles.reservationContainer}>
      <KsUiContainer>
        <KsUiButton modBlock modLarge onPress={sheet.on} {...detailId}>
          {t('detail.reservation.button.value')}
        </KsUiButton>
      </KsUiContainer>
      <KsUiModal isVisible={isOpen} onBackPress={sheet.off} accessibilityLabel={title} {...detailId}>
        <View style={styles.channels}>
          <KsUiTitle variant="h3" modNoSpaceBottom {...detailId}>
            {title}
          </KsUiTitle>
          {!!phone &&
            channel('phone', t('detail.reservation.modal.buttons.call.value', { number: phone }), () =>
              dial(phone),
            )}
          {!!email &&
            channel('envelope', t('detail.reservation.modal.buttons.email.value', { email }), () =>
              composeMail({ to: email }),
            )}
          {!!url &&
            channel('external', urlLabel?.nl || t('detail.reservation.modal.buttons.website.value'), () =>
              openWebsite(url),
            )}
        </View>
      </KsUiModal>
    </View>
  );
}

const styles = StyleSheet.create({
  reservationContainer: {
    padding: spacing['ks-spacing-small'],
    borderTopWidth: 1,
    borderTopColor: colors['ks-skeleton-bg-color'],
    backgroundColor: colorsRaw['ks-white'],
  },
  channels: { gap: spacing['ks-spacing-normal'], paddingBottom: spacing['ks-spacing-xsmall'] },
});
