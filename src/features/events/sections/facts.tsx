import { View } from 'react-native';

import { KsUiLink } from '@/components';
import { useTranslation } from '@/i18n';
import { formatLocation } from '@/shared/formatLocation';
import type { EventItem } from '@/shared/records/events';
import { spacing } from '@/theme';

import { addToCalendar } from '../addToCalendar';
import type { AgeRange } from '../audience';
import { addressOf } from '../detail';
import { momentLines } from '../schedule';
import { detailId, Fact, Line } from './parts';

export function TypesSection({ eventTypeTitle }: { eventTypeTitle?: string }) {
  const { t } = useTranslation('events');
  if (!eventTypeTitle) return null;
  return (
    <Fact name="type" title={t('detail.types.header.title')}>
      <Line name="type-body" modBold>
        {eventTypeTitle}
      </Line>
    </Fact>
  );
}

export function MomentsSection({
  event,
  showAlertCalendar,
}: {
  event: EventItem;
  showAlertCalendar: () => void;
}) {
  const { t } = useTranslation('events');
  const lines = momentLines(event);
  if (lines.length === 0) return null;
  return (
    <Fact name="moments" title={t('detail.moments.header.title')}>
      {lines.map(({ text, occurrence }, index) => (
        <View key={index} style={occurrence && index > 0 && { marginTop: spacing['ks-spacing-small'] }}>
          <Line name="moments-body" modBold>
            {text}
          </Line>
          {occurrence && (
            <KsUiLink
              accessibilityRole="button"
              accessibilityLabel={t('detail.moments.link.a11yLabel')}
              accessibilityHint={text}
              onPress={() => addToCalendar(event, occurrence, showAlertCalendar)}
              {...detailId}
            >
              {t('detail.moments.link.title')}
            </KsUiLink>
          )}
        </View>
      ))}
    </Fact>
  );
}

export function LocationSection({ location }: Pick<EventItem, 'location'>) {
  const { t } = useTranslation('events');
  const name = location?.name?.nl;
  const address = formatLocation(addressOf(location));
  if (!name && !address) return null;
  return (
    <Fact name="location" title={t('detail.location.header.title')}>
      {!!name && (
        <Line name="location-name" modBold>
          {name}
        </Line>
      )}
      {!!address && <Line name="location-address">{address}</Line>}
    </Fact>
  );
}

export function PriceInfoSection({ priceInfo }: Pick<EventItem, 'priceInfo'>) {
  const { t } = useTranslation('events');
  if (!priceInfo?.length) return null;
  return (
    <Fact name="priceInfo" title={t('detail.priceInfo.header.title')}>
      {priceInfo.map(({ name, price, priceCurrency = '' }, index) => (
        <Line key={index} name="priceInfo-body" modBold>
          {[name?.nl, `${price} ${priceCurrency}`].filter(Boolean).join(': ')}
        </Line>
      ))}
    </Fact>
  );
}

export function AgeSection({ ageRange }: { ageRange: AgeRange }) {
  const { t } = useTranslation('events');
  return (
    <Fact name="typicalAgeRange" title={t('detail.typicalAgeRange.header.title')}>
      <Line name="typicalAgeRange-body" modBold>
        {t('detail.typicalAgeRange.body.title', { start: ageRange.minAge, end: ageRange.maxAge })}
      </Line>
    </Fact>
  );
}
