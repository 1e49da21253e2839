import { type IconName, KsUiLink, KsUiModalHeader, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';

type Action = { label: string; a11yLabel: string; onPress: () => void; icon?: IconName; testID?: string };

type Props = { title: string; a11yTitle: string; titleID: string; left?: Action; right?: Action };

const HeaderLink = ({ label, a11yLabel, ...link }: Action) => (
  <KsUiLink
    {...link}
    modIconBefore={!!link.icon}
    modTextDecoration={false}
    accessibilityRole="button"
    accessibilityLabel={a11yLabel}
  >
    {label}
  </KsUiLink>
);

function SheetHeader({ title, a11yTitle, titleID, left, right }: Props) {
  return (
    <KsUiModalHeader
      headerLeftSize="ks-col--3-12"
      titleSize="ks-col--6-12"
      headerRightSize="ks-col--3-12"
      headerLeft={left && <HeaderLink {...left} />}
      headerRight={right && <HeaderLink {...right} />}
      title={
        <KsUiTitle variant="h6" modNoSpaceBottom accessibilityLabel={a11yTitle} {...tID(titleID)}>
          {title}
        </KsUiTitle>
      }
    />
  );
}

/** The header of the modals in which a place is chosen. */
export function LocationHeader({
  onBack,
  ...titles
}: {
  title: string;
  a11yTitle: string;
  onBack: () => void;
}) {
  const { t } = useTranslation();
  const back = { label: t('general.back.title'), a11yLabel: t('general.back.a11yLabel'), onPress: onBack };
  return (
    <SheetHeader
      {...titles}
      titleID="addLocationModal.title"
      left={{ ...back, icon: 'nav-left', ...tID('addLocationModal.back') }}
    />
  );
}

/** The header of the FAQ sheet. Its first screen has no `onBack`, an article no `onClose`. */
export function FaqHeader({ onBack, onClose }: { onBack?: () => void; onClose?: () => void }) {
  const { t } = useTranslation('report');
  const closeLabel = t('common:general.alert.close');
  const close = onClose && { label: closeLabel, a11yLabel: closeLabel, onPress: onClose };
  if (!onBack) {
    return (
      <SheetHeader
        title={t('roadConditions.faqOverview.title.value')}
        a11yTitle={t('roadConditions.faqOverview.title.a11yLabel')}
        titleID="faqOverview.title"
        right={close && { ...close, ...tID('faqOverview.close') }}
      />
    );
  }
  return (
    <SheetHeader
      title={t('roadConditions.faqThemeOverview.header.title.value')}
      a11yTitle={t('roadConditions.faqThemeOverview.header.title.a11yLabel')}
      titleID="faqThemeOverview.title"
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
