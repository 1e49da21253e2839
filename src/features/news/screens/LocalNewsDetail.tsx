import { useEffect, useEffectEvent } from 'react';
import * as v from 'valibot';

import { KsUiDivider, KsUiLink } from '@/components';
import { useTranslation } from '@/i18n';
import { type ScreenProps, useAppNavigation } from '@/routes/navigation';
import { openOutside } from '@/shared/openOutside';
import { newsItem } from '@/shared/records/news';
import { tID } from '@/shared/testId';
import { rem } from '@/theme';

import { ArticlePage, Html, InfoLine } from '../components/articleParts';
import { PressableImage } from '../components/PressableImage';
import { NewsLogger } from '../logger';

const id = tID('local-news-detail');

async function readMore(link: string) {
  if (!(await openOutside(link))) NewsLogger.error('Error opening url');
}

/** A link can't carry a news item, so it leads on to the overview. */
function ToOverview() {
  const navigation = useAppNavigation();
  const leave = useEffectEvent(() => navigation.popTo('news-overview'));
  useEffect(() => leave(), []);
  return null;
}

export function LocalNewsDetail({ route }: ScreenProps<'local-news-detail'>) {
  const { t } = useTranslation('news');
  const parsed = v.safeParse(newsItem, route.params?.news);
  if (!parsed.success) return <ToOverview />;
  const { title, link, publicationDate, author, image, intro } = parsed.output;

  return (
    <ArticlePage title={title} link={link} {...id}>
      <InfoLine publicationDate={publicationDate} author={author} {...id} />
      <KsUiDivider />
      {!!image?.url && <PressableImage image={{ url: image.url }} height={rem(22)} {...tID('cover', id)} />}
      <Html html={intro} modIntro {...tID('intro', id)} />
      {!!link && (
        <KsUiLink
          icon="external"
          modIconAfter
          accessibilityLabel={t('readMore')}
          onPress={() => readMore(link)}
          {...tID('readMore', id)}
        >
          {t('readMore')}
        </KsUiLink>
      )}
    </ArticlePage>
  );
}
