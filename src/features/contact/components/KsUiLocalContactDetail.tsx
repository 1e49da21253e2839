import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiContactListItem, KsUiContainer, KsUiDivider, KsUiIcon } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { mapsUrl } from '@/shared/externalUrls';
import { openOutside } from '@/shared/openOutside';
import { colors, spacing, textStyles } from '@/theme';

import type { Contact } from '../api';
import { addressOf, isLinkChannel, isLocationChannel, isTelephoneChannel, mapsQuery } from '../channels';
import { closingDayRows, weekRows } from '../hoursRows';
import { openLink } from '../openLink';
import { ContactTiles } from './ContactTiles';
import { KsUiOpeningHours } from './KsUiOpeningHours';
import { KsUiSocials } from './KsUiSocials';
import { contactStyles } from './styles';

/** A municipal location's contact details and opening hours. */
export function KsUiLocalContactDetail({
  data: { channels, social },
  testID,
}: {
  data: Contact;
  testID?: string;
}) {
  const { t } = useTranslation('contact');
  const location = channels.find(isLocationChannel);
  const links = channels.filter(isLinkChannel);
  const websites = links.filter(({ icon }) => icon === 'screen');
  const { hours, remark, exceptions = [] } = location?.availability ?? {};

  return (
    <>
      <ContactTiles
        phones={channels.filter(isTelephoneChannel)}
        mail={links.find(({ icon }) => icon === 'mail')}
        testID={testID}
      />
      <KsUiContainer style={contactStyles.panels}>
        <View style={contactStyles.panel}>
          {location?.value && (
            <KsUiContactListItem
              icon="area"
              iconDark
              alignItems="flex-start"
              showNavigationIcon={false}
              title={addressOf(location)}
              // The whole row is the link: screen readers can't reach a control inside another.
              subtitle={
                <View style={styles.link}>
                  <Text style={[textStyles.paragraph, styles.linkText]}>{t('location')}</Text>
                  <KsUiIcon name="external" size={14} color={colors['ks-action-color']} />
                </View>
              }
              a11yLabel={`${addressOf(location)}, ${t('location')}`}
              a11yHint={t('common:general.opensExternal')}
              a11yRole="link"
              onPress={() => openOutside(mapsUrl(mapsQuery(location)))}
              testID={testID}
            />
          )}
          {websites.map(({ name, url }, index) => (
            <Fragment key={index}>
              {index > 0 && <KsUiDivider />}
              <KsUiContactListItem
                icon="window-forward"
                iconDark={index === 0}
                alignItems={index === 0 ? 'flex-start' : 'center'}
                title={name}
                external
                a11yHint={t('common:general.opensExternal')}
                a11yRole="link"
                onPress={() => void openLink(url)}
                testID={testID}
              />
            </Fragment>
          ))}
        </View>
        {location && (
          <KsUiOpeningHours
            title={t('openingsHours')}
            hours={weekRows(hours)}
            remark={remark}
            modHighlightCurrentDay
            testID={testID}
          />
        )}
        {exceptions.length > 0 && (
          <KsUiOpeningHours
            title={t('closingDays')}
            hours={closingDayRows(exceptions)}
            reversed
            modHideRemarks
            testID={testID}
          />
        )}
        {social?.description !== undefined && (
          <KsUiSocials title={social.description} socials={social.media} testID={testID} />
        )}
      </KsUiContainer>
    </>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing['ks-spacing-xxsmall'] },
  linkText: { flexShrink: 1, color: colors['ks-action-color'], textDecorationLine: 'underline' },
});
