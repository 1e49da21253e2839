import { useTranslation } from '@/i18n';
import { SecondLink } from '@/kit/link/second';
import { Title } from '@/kit/title/Title';
import { tID } from '@/shared/testId';

import { ModalHeader } from './ModalHeader';

type Props = { onPressClose: () => void; onPressClear: () => void; testID?: string };

/** The header of a filter modal. */
export function FilterHeader({ onPressClose, onPressClear, testID }: Props) {
  const { t } = useTranslation();
  const link = { accessibilityRole: 'button', modTextDecoration: false } as const;
  return (
    <ModalHeader
      testID={testID}
      headerLeft={
        <SecondLink
          {...link}
          accessibilityLabel={t('filters.header.cancel.a11yLabel')}
          onPress={onPressClose}
          {...tID('filter-header.cancel', { testID })}
        >
          {t('filters.header.cancel.value')}
        </SecondLink>
      }
      title={
        <Title
          variant="h5"
          align="center"
          modNoSpaceBottom
          accessibilityLabel={t('filters.header.title.a11yLabel')}
          {...tID('filter-header', { testID })}
        >
          {t('filters.header.title.value')}
        </Title>
      }
      headerRight={
        <SecondLink
          {...link}
          accessibilityLabel={t('filters.header.clear.a11yLabel')}
          onPress={onPressClear}
          {...tID('filter-header.clear', { testID })}
        >
          {t('filters.header.clear.value')}
        </SecondLink>
      }
    />
  );
}
