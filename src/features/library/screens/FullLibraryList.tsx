/*
 * Shows books in a list under a header that collapses on scrolling. The title and location come
 * from the route, but the books are the fixed samples below, whatever the route says. Each row
 * draws its own divider and passes a sample to `Book` for the cover and texts.
 */
import { StyleSheet, View } from 'react-native';

import { KsUiCollapsibleHeaderList, KsUiContainer, KsUiDivider, KsUiHeader, KsUiImage } from '@/components';
import config from '@/config';
import { Text } from '@/platform/text';
import type { ScreenProps } from '@/routes/navigation';
import { tID } from '@/shared/testId';
import { rem, spacing, textStyles } from '@/theme';

/**
 * The picture is a bare file name: 'town' becomes `/pictures/town.svg` under the configured web
 * URL.
 */
const book = (title: string, author: string, picture: string) => ({
  title,
  author,
  cover: `${config.WEB_URL}/pictures/${picture}.svg`,
});
/**
 * Stands at both ends of the sample list. The ids are given by position afterwards, so the two
 * entries become '1' and '4' and their list keys stay distinct.
 */
const firstBook = book('De stad aan de beek', 'Lore Vermeiren', 'town');

/** Placeholders: the backend has no list of books. */
const sampleBooks = [
  firstBook,
  book('Een jaar in het bos', 'Karel De Smet', 'nature'),
  book('Op twee wielen', 'Samira Haddou', 'cycling'),
  firstBook,
].map((sample, index) => ({ id: String(index + 1), ...sample }));

const id = tID('library.full-list');

/**
 * The title falls back to an empty string, while a missing location stays undefined and leaves the
 * header without a subtitle.
 */
export function FullLibraryList({ route }: ScreenProps<'full-library-list'>) {
  // A tenant message can open this route without params.
  const { title = '', location } = route.params ?? {};
  return (
    <KsUiCollapsibleHeaderList
      headerTitle={title}
      headerA11yLabel={title}
      headerComponent={
        <KsUiHeader
          modColorConfig
          title={title}
          subTitle={location}
          subTitleAccessibilityLabel={location}
          {...id}
        />
      }
      data={sampleBooks}
      keyExtractor={(item) => item.id}
      renderItem={({ item, index }) => (
        <KsUiContainer style={fullListStyles.row}>
          {index > 0 && <KsUiDivider verticalSpacing="small" />}
          <Book {...item} {...tID(`book.${index}`, id)} />
        </KsUiContainer>
      )}
    />
  );
}

/**
 * The prop type is derived from what `book` returns, so a field added there becomes a required
 * prop here as well.
 */
const Book = ({ title, author, cover, testID }: ReturnType<typeof book> & { testID?: string }) => (
  <View style={fullListStyles.book} testID={testID}>
    <KsUiImage
      source={cover}
      contentFit="contain"
      style={fullListStyles.cover}
      {...tID('visual', { testID })}
    />
    <View style={fullListStyles.texts}>
      <Text style={textStyles['body-small']} {...tID('title', { testID })}>
        {title}
      </Text>
      <Text style={textStyles['body-xsmall']} {...tID('author', { testID })}>
        {author}
      </Text>
    </View>
  </View>
);

/**
 * The cover box has a fixed size, and `contain` fits the whole picture in it without distortion.
 * The texts take the remaining width, so long titles wrap instead of pushing the cover aside.
 */
const fullListStyles = StyleSheet.create({
  row: { paddingHorizontal: spacing['ks-spacing-small'] },
  book: { flexDirection: 'row', alignItems: 'center', gap: spacing['ks-spacing-small'] },
  cover: { width: rem(5), height: rem(7.5) },
  texts: { flex: 1 },
});
