/*
 * Shows a news article fetched by the id in the route. The outer component settles whether there
 * is an id, so the inner one can call its query hook unconditionally with a real string. The inner
 * one then chooses between article, error and loading, in that order.
 */
import { StyleSheet, View } from 'react-native';

import { KsUiDivider, KsUiLoader, KsUiOffline, UnexpectedError } from '@/components';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routes/navigation';
import { Redirect } from '@/routes/Redirect';
import { tID } from '@/shared/testId';
import { colorsRaw } from '@/theme';

import { useGetNewsByIdQuery } from '../api';
import { StoryBlock } from '../blocks/StoryBlock';
import { ArticlePage, Html, InfoLine } from '../components/articleParts';

const id = tID('news-detail');

export function NewsDetail({ route }: ScreenProps<'news-detail'>) {
  const newsId = route.params?.newsId;
  // An empty string counts as no id too.
  return newsId ? <Article newsId={newsId} /> : <Redirect to="news-overview" />;
}

function Article({ newsId }: { newsId: string }) {
  const { t } = useTranslation();
  // Unlike data, currentData is undefined while another id is loading, so the previous article is
  // not shown under the new id.
  const { currentData: article, isError, refetch } = useGetNewsByIdQuery({ id: newsId });

  // Checked before the error, so a failed refetch does not replace an article that is already on
  // screen.
  if (article) {
    return (
      <ArticlePage title={article.title} link={article.link} {...id}>
        <Html html={article.intro} modIntro {...tID('intro', id)} />
        <InfoLine publicationDate={article.publicationDate} author={article.author} {...id} />
        <KsUiDivider />
        {article.stories?.map(
          (story, index) =>
            story && (
              <StoryBlock key={`story-${story.type}-${index}`} story={story} {...tID(String(index), id)} />
            ),
        )}
      </ArticlePage>
    );
  }
  return (
    <View style={styles.page}>
      {isError ? (
        <>
          <KsUiOffline />
          <UnexpectedError onRetry={refetch} />
        </>
      ) : (
        <KsUiLoader message={t('general.loading')} {...id} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colorsRaw['ks-white'] },
});
