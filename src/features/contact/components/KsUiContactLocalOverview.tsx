import { Fragment } from 'react';
import { View } from 'react-native';

import { KsUiContactListItem, KsUiContainer, KsUiDivider } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useContactNavigation } from '@/routes/navigation';
import { useNow } from '@/shared/hooks/useNow';
import { colors, textStyles } from '@/theme';

import type { Contact } from '../api';
import { isLocationChannel } from '../channels';
import { channelClosedLabelFn } from '../openingHours';
import { ServiceTiles } from './ServiceTiles';
import { contactStyles } from './styles';

/** A municipality's services and locations, and a link to the regional government's contact page. */
export function KsUiContactLocalOverview({ data, testID }: { data: Contact[]; testID?: string }) {
  const { t } = useTranslation('contact');
  const navigation = useContactNavigation();
  const now = useNow({ everyMinute: true });
  const places = data.flatMap(({ key, name, channels }) => {
    const location = channels.find(isLocationChannel);
    return key && location ? [{ key, name, location, ...channelClosedLabelFn(location, now) }] : [];
  });

  return (
    <>
      <ServiceTiles testID={testID} />
      <KsUiContainer style={contactStyles.panels}>
        <View style={contactStyles.panel}>
          {places.map(({ key, name, location, closed, label }, index) => (
            <Fragment key={key}>
              {index > 0 && <KsUiDivider />}
              <KsUiContactListItem
                title={name ?? location.name}
                a11yLabel={location.name}
                localInfo={label || undefined}
                isOpen={!closed}
                onPress={() => navigation.navigate('contact-detail', { contactId: key })}
                testID={testID}
              />
            </Fragment>
          ))}
        </View>
        <View style={contactStyles.panel}>
          <KsUiContactListItem
            icon="question-mark"
            iconDark
            alignItems="flex-start"
            title={t('kestrian.contact.title')}
            // As an element, the subtitle is not added to the label, which already holds it.
            subtitle={
              <Text style={[textStyles['body-xsmall'], { color: colors['ks-annotation-color'] }]}>
                {t('kestrian.contact.body')}
              </Text>
            }
            a11yLabel={t('kestrian.contact.a11yLabel')}
            onPress={() => navigation.navigate('contact-kestrian')}
            testID={testID}
          />
          <KsUiDivider />
        </View>
      </KsUiContainer>
    </>
  );
}
