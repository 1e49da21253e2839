/*
 * Shows one news item that is passed whole in the route parameters, so nothing is fetched here.
 * The parameter is checked against the newsItem schema first: a value that does not match leads
 * back to the overview, and the page is built only from the parsed output.
 */
import * as v from 'valibot';

import { KsUiDivider, KsUiLink } from '@/components';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routes/navigation';
import { Redirect } from '@/routes/Redirect';
import { openOutside } from '@/shared/openOutside';
import { newsItem } from '@/shared/records/news';
import { tID } from '@/shared/testId';
import { rem } from '@/theme';

import { ArticlePage, Html, InfoLine } from '../components/articleParts';
import { PressableImage } from '../components/PressableImage';

const id = tID('local-news-detail');

export function LocalNewsDetail({ route }: ScreenProps<'local-news-detail'>) {
  const { t } = useTranslation('news');
  // safeParse reports a mismatch in its result instead of throwing, so bad parameters end in the
  // redirect below rather than in a crash during rendering.
  const parsed = v.safeParse(newsItem, route.params?.news);
  if (!parsed.success) return <Redirect to="news-overview" />;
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
          onPress={() => openOutside(link)}
          {...tID('readMore', id)}
        >
          {t('readMore')}
        </KsUiLink>
      )}
    </ArticlePage>
  );
}
