import { Fragment, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/i18n';
import { ksUiTheme } from '@/kit/context';
import { Divider } from '@/kit/divider/Divider';
import { Container } from '@/kit/layout/Container';
import { AccentBand } from '@/kit/list/AccentBand';
import { List } from '@/kit/list/List';
import type { ListProps } from '@/kit/list/types';
import { Loader } from '@/kit/loader/Loader';
import { MenuListItem } from '@/kit/menuList/MenuListItem';
import { titleToKey } from '@/shared/lists';
import { tID } from '@/shared/testId';

import { SectionBar } from './SectionBar';

const { colorsRaw, spacing } = ksUiTheme;

export type FileListRow = { title: string; a11yLabel?: string };
export type FileListSection<Row extends FileListRow = FileListRow> = { title: string; data: Row[] };

export type FileListProps<Row extends FileListRow> = {
  data: FileListSection<Row>[];
  onPress: (row: Row) => void;
  isLoading?: boolean;
  isError?: boolean;
  /** Takes the place of the list when it failed to load. */
  ListErrorComponent?: ReactNode;
  listEmptyComponent?: ReactNode;
  listHeaderComponent?: ReactNode;
  /** The tenant's colour behind the header, unless this is false. */
  modAccentHeader?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  testID?: string;
};

type Props<Row extends FileListRow> = FileListProps<Row> &
  Pick<ListProps<unknown>, 'onOffset'> & {
    /** The test id of the list, with which those of its rows start. */
    id?: string;
    /** The numbers in the test ids start anew in each section. */
    modCountPerSection?: boolean;
    /** Keeps rows and titles to the centred column of a wide screen. */
    modContained?: boolean;
    rowIndent?: number;
  };

/** Rows to press in sections, whose titles stay in view while their rows scroll. */
export function FileList<Row extends FileListRow>(props: Props<Row>) {
  const { id = 'file-list', modAccentHeader = true, rowIndent = 0 } = props;
  const [isScrolled, setIsScrolled] = useState(false);
  if (props.isError && props.ListErrorComponent) return <View>{props.ListErrorComponent}</View>;

  const entries = props.data.flatMap<Row | string>((section) => [section.title, ...section.data]);
  const titles = entries.flatMap((entry, index) => (typeof entry === 'string' ? index : []));
  const numberOf = (row: number) =>
    props.modCountPerSection ? row - 1 - (titles.findLast((title) => title < row) ?? 0) : row;
  const Frame = props.modContained ? Container : Fragment;

  return (
    <View style={[styles.page, props.containerStyles]}>
      <List
        data={entries}
        getItemType={(entry) => typeof entry}
        keyExtractor={(entry, index) => `${typeof entry === 'string' ? entry : entry.title}-${index}`}
        keyboardShouldPersistTaps="handled"
        stickyHeaderIndices={titles}
        onOffset={(offset) => {
          setIsScrolled(offset > 0);
          props.onOffset?.(offset);
        }}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <>
            {modAccentHeader && <AccentBand />}
            {props.listHeaderComponent}
          </>
        }
        ListEmptyComponent={props.isLoading ? <Loading /> : <>{props.listEmptyComponent}</>}
        renderItem={({ item, index, target }) => (
          <Frame>
            {typeof item === 'string' ? (
              // The title that stays in view is a second one. A list that has rendered while hidden measures
              // no header, and would pin it over that header until the first scroll.
              (isScrolled || target !== 'StickyHeader') && (
                <SectionBar
                  aria-hidden={target === 'StickyHeader'}
                  {...tID(`${id}.section.${titleToKey(item)}`, props)}
                >
                  {item}
                </SectionBar>
              )
            ) : (
              <View style={styles.row}>
                {!titles.includes(index - 1) && <Divider {...tID(id, props)} />}
                <MenuListItem
                  title={item.title}
                  accessibilityLabel={item.a11yLabel}
                  indent={rowIndent}
                  onPress={() => props.onPress(item)}
                  {...tID(`${id}.${numberOf(index)}`, props)}
                />
              </View>
            )}
          </Frame>
        )}
        {...tID(id, props)}
      />
    </View>
  );
}

function Loading() {
  const { t } = useTranslation();
  return (
    <View style={styles.loading}>
      <Loader message={t('general.loading')} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colorsRaw['ks-athens-gray-blue'] },
  content: { flexGrow: 1 },
  row: { paddingHorizontal: spacing['ks-spacing-small'], backgroundColor: colorsRaw['ks-white'] },
  loading: { alignItems: 'center', justifyContent: 'center', minHeight: 100 },
});
