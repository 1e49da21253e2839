import { KsUiNewsTeaser, KsUiTeaser } from '@/components';
import { useTranslation } from '@/i18n';
import { NewsLarge } from '@/illustrations';
import { useAppNavigation } from '@/routes/navigation';
import { DateFormats, formatDateFull } from '@/shared/dates';
import type { NewsItem } from '@/shared/records/news';

type Props = {
  item: NewsItem;
  /** A row, a card, or the smaller card of a carousel. */
  size?: 'default' | 'large' | 'medium';
  backLabel?: string;
  testID?: string;
};

/** One news item in a list; a press opens the regional article or the local item. */
export function NewsTeaser({ item, size = 'default', testID, ...props }: Props) {
  const { t } = useTranslation('news');
  const navigation = useAppNavigation();
  const { guid, title, author = '', publicationDate = '' } = item;
  const backLabel = props.backLabel ?? t('header.title');
  const date = formatDateFull(publicationDate, DateFormats.DAY_AND_SHORT_MONTH);

  function open() {
    if (guid) navigation.navigate('news-detail', { newsId: guid, backLabel });
    else navigation.navigate('local-news-detail', { news: item, backLabel });
  }

  const teaser = { title, image: item.image?.url, onPress: open, testID };
  if (size === 'medium') {
    return (
      <KsUiNewsTeaser
        {...teaser}
        subtitle={date}
        accessibilityLabel={title}
        placeholder={<NewsLarge width={89} height={89} />}
        modSizeM
        modStacked
        modNoDivider
      />
    );
  }
  const Teaser = size === 'large' ? KsUiNewsTeaser : KsUiTeaser;
  return (
    <Teaser
      {...teaser}
      subtitle={[date, author].filter(Boolean).join('  •  ')}
      accessibilityLabel={`${title} - ${t('publishedAndAuthor', { published_date: date, author })}`}
    />
  );
}
