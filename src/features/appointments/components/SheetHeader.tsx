import { KsUiLink, KsUiModalHeader, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';

type Props = { title?: string; onBack: () => void; testID?: string };

export function SheetHeader({ title, onBack, testID }: Props) {
  const { t } = useTranslation();
  return (
    <KsUiModalHeader
      headerLeftSize="ks-col--3-12"
      titleSize="ks-col--6-12"
      headerRightSize="ks-col--3-12"
      headerLeft={
        <KsUiLink
          icon="nav-left"
          modIconBefore
          modTextDecoration={false}
          accessibilityRole="button"
          accessibilityLabel={t('general.back.a11yLabel')}
          onPress={onBack}
          {...tID('back', { testID })}
        >
          {t('general.back.title')}
        </KsUiLink>
      }
      title={
        !!title && (
          <KsUiTitle
            variant="h5"
            align="center"
            modNoSpaceBottom
            accessibilityLabel={title}
            {...tID('header', { testID })}
          >
            {title}
          </KsUiTitle>
        )
      }
    />
  );
}
