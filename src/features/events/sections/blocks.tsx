import { KsUiTypography } from '@/components';
import { sites } from '@/config/settings';
import { useTranslation } from '@/i18n';
import { UitPas, UitX, Vlieg } from '@/illustrations';
import type { EventItem } from '@/shared/records/events';
import { tID } from '@/shared/testId';
import { rem } from '@/theme';

import { type AgeRange, eventTypeAgeGroup } from '../audience';
import { holdsHtml } from '../detail';
import { openWebsite } from '../links';
import { Block, detailId, Line, WebLink } from './parts';

export function DescriptionSection({ description }: { description?: string }) {
  const { t } = useTranslation('events');
  if (!description) return null;
  return (
    <Block title={t('detail.description.header.title')}>
      {holdsHtml(description) ? (
        <KsUiTypography source={{ html: description }} {...tID('description', detailId)} />
      ) : (
        <Line name="description-body">{description}</Line>
      )}
    </Block>
  );
}

export function OrganizerSection({ organizer }: Pick<EventItem, 'organizer'>) {
  const { t } = useTranslation('events');
  const name = typeof organizer?.name === 'string' ? organizer.name : organizer?.name?.nl;
  const url = organizer?.url;
  if (!name && !url) return null;
  return (
    <Block title={t('detail.organizer.header.title')}>
      {!!name && <Line name="organizer-body">{name}</Line>}
      {!!url && <WebLink label={url} onPress={() => openWebsite(url)} />}
    </Block>
  );
}

export function UitPasSection() {
  const { t } = useTranslation('events');
  return (
    <Block
      title={t('detail.uitpas.header.title')}
      mark={<UitPas viewBox="0 0 163 45" width={rem(8.7)} height={rem(2.4)} />}
    >
      <Line name="uitpas-body">{t('detail.uitpas.body.title')}</Line>
      <WebLink
        label={t('detail.uitpas.link.title')}
        onPress={() => openWebsite(`${sites.uitpas}/wat-is-uitpas`)}
      />
    </Block>
  );
}

export function EventTypeAgeGroupSection({ ageRange }: { ageRange: AgeRange }) {
  const { t } = useTranslation('events');
  const group = eventTypeAgeGroup(ageRange);
  if (group === 'none') return null;
  return (
    <Block title={t(`detail.${group}.header.title`)} mark={group === 'uitx' ? <UitX /> : <Vlieg />}>
      <Line name="vlieg-body">{t(`detail.${group}.body.title`)}</Line>
    </Block>
  );
}
