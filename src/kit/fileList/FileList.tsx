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
  /** Replaces the list when loading failed. */
  ListErrorComponent?: ReactNode;
  listEmptyComponent?: ReactNode;
  listHeaderComponent?: ReactNode;
  /** Shows the tenant's colour behind the header. Default: true. */
  modAccentHeader?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  testID?: string;
};

type Props<Row extends FileListRow> = FileListProps<Row> &
  Pick<ListProps<unknown>, 'onOffset'> & {
    /** The list's test id, and the prefix of its rows' ids. */
    id?: string;
    /** Restarts the index in the test ids for each section. */
    modCountPerSection?: boolean;
    /** Limits rows and titles to the centred column on a wide screen. */
    modContained?: boolean;
    rowIndent?: number;
  };

/** Pressable rows in sections with sticky titles. */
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
              // The sticky title is a copy. A list that rendered while hidden measures its header as 0, and would pin
              // the copy over the header until the first scroll.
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
