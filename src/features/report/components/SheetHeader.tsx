import { SheetHeader, useBackLink } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';

const titleProps = (accessibilityLabel: string, id: string) =>
  ({ variant: 'h6', accessibilityLabel, ...tID(id) }) as const;

type LocationProps = { title: string; a11yTitle: string; onBack: () => void };

/** The header of the modals in which a place is chosen. */
export function LocationHeader({ title, a11yTitle, onBack }: LocationProps) {
  const back = useBackLink();
  return (
    <SheetHeader
      title={title}
      titleProps={titleProps(a11yTitle, 'addLocationModal.title')}
      left={{ ...back, onPress: onBack, ...tID('addLocationModal.back') }}
    />
  );
}

/** The header of the FAQ sheet. Its first screen has no `onBack`, an article no `onClose`. */
export function FaqHeader({ onBack, onClose }: { onBack?: () => void; onClose?: () => void }) {
  const { t } = useTranslation('report');
  const closeLabel = t('common:general.alert.close');
  const close = onClose && { label: closeLabel, onPress: onClose };
  if (!onBack) {
    return (
      <SheetHeader
        title={t('roadConditions.faqOverview.title.value')}
        titleProps={titleProps(t('roadConditions.faqOverview.title.a11yLabel'), 'faqOverview.title')}
        right={close && { ...close, ...tID('faqOverview.close') }}
      />
    );
  }
  return (
    <SheetHeader
      title={t('roadConditions.faqThemeOverview.header.title.value')}
      titleProps={titleProps(
        t('roadConditions.faqThemeOverview.header.title.a11yLabel'),
        'faqThemeOverview.title',
      )}
      left={{
        label: t('roadConditions.faqThemeOverview.header.prev.value'),
        a11yLabel: t('roadConditions.faqThemeOverview.header.prev.a11yLabel'),
        icon: 'arrow-left-fat',
        onPress: onBack,
        ...tID('faqThemeOverview.close'),
      }}
      right={close}
    />
  );
}
