import { StyleSheet, View } from 'react-native';

import { ErrorScreen, KsUiDivider, KsUiLoader, KsUiOffline } from '@/components';
import { useAnnounce } from '@/components/hooks';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routes/navigation';
import { tID } from '@/shared/testId';
import { colorsRaw } from '@/theme';

import { useGetNewsByIdQuery } from '../api';
import { StoryBlock } from '../blocks/StoryBlock';
import { ArticlePage, Html, InfoLine } from '../components/articleParts';

const id = tID('news-detail');

export function NewsDetail({ route }: ScreenProps<'news-detail'>) {
  const { t } = useTranslation();
  const { currentData: article, isError, refetch } = useGetNewsByIdQuery({ id: route.params.newsId });
  useAnnounce(!article && isError && t('unexpectedError.title'));

  if (article) {
    return (
      <ArticlePage title={article.title} link={article.link} {...id}>
        <Html html={article.intro} modIntro {...tID('intro', id)} />
        <InfoLine publicationDate={article.publicationDate} author={article.author} {...id} />
        <KsUiDivider />
        {article.stories?.map((story, index) => (
          <StoryBlock key={`story-${story.type}-${index}`} story={story} {...tID(String(index), id)} />
        ))}
      </ArticlePage>
    );
  }
  return (
    <View style={styles.page}>
      {isError ? (
        <>
          <KsUiOffline />
          <ErrorScreen
            title={t('unexpectedError.title')}
            subTitle={t('unexpectedError.subTitle')}
            ctaLabel={t('unexpectedError.cta.value')}
            ctaA11yLabel={t('unexpectedError.cta.a11yLabel')}
            callback={() => void refetch()}
          />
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
