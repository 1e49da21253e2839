import { View } from 'react-native';

import { BulletList, KsUiButton, KsUiSpacing, KsUiTitle, Spoken } from '@/components';
import { useTranslation } from '@/i18n';
import { LivingLarge } from '@/illustrations';
import { Text } from '@/platform/text';
import { useAppNavigation } from '@/routes/navigation';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { tID } from '@/shared/testId';
import { textStyles } from '@/theme';

import { Panel } from './Panel';

/** What the address is needed for. */
export type AddressSubject = 'recycling' | 'recyclingAndSport';

/** Invites the citizen to add an address. Put it in a scroll view. */
export function EmptyAddress({ subject }: { subject: AddressSubject }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isLandscape = useIsLandscape();
  return (
    <Panel
      buttons={
        <KsUiButton
          modBlock
          modLarge={!isLandscape}
          accessibilityLabel={t('emptyAddress.buttons.enterAddress.a11yLabel')}
          onPress={() => navigation.navigate('change-address')}
          {...tID('address.enter-address')}
        >
          {t('emptyAddress.buttons.enterAddress.value')}
        </KsUiButton>
      }
    >
      <LivingLarge />
      <KsUiSpacing size="small" />
      <KsUiTitle
        variant="h4"
        accessibilityLabel={t('emptyAddress.title.a11yLabel')}
        {...tID('address.empty')}
      >
        {t('emptyAddress.title.value')}
      </KsUiTitle>
      {subject === 'recycling' ? (
        <Text style={textStyles.paragraph} {...tID('address.body')}>
          {t('emptyAddress.bodyRecycling.value')}
        </Text>
      ) : (
        <View {...tID('address.body')}>
          <Spoken>{t('emptyAddress.bodyRecyclingAndSport.a11yLabel')}</Spoken>
          <View aria-hidden>
            <Text style={textStyles.paragraph}>{t('emptyAddress.bodyRecyclingAndSport.value1')}</Text>
            <KsUiSpacing size="small" />
            <BulletList
              items={[
                t('emptyAddress.bodyRecyclingAndSport.value2'),
                t('emptyAddress.bodyRecyclingAndSport.value3'),
              ]}
            />
          </View>
        </View>
      )}
    </Panel>
  );
}
