import { MeasuredView } from '@/kit/collapsibleList/MeasuredView';
import { type CollapsingHeaderProps, useCollapsingHeader } from '@/kit/collapsibleList/useCollapsingHeader';

import { FileList, type FileListProps, type FileListRow } from './FileList';

type Props<Row extends FileListRow> = Omit<FileListProps<Row>, 'modAccentHeader' | 'containerStyles'> &
  CollapsingHeaderProps;

/** `FileList` with a title that appears in the top bar once the list's header has scrolled away. */
export function CollapsibleFileList<Row extends FileListRow>({
  headerTitle,
  headerA11yLabel,
  listHeaderComponent,
  ...props
}: Props<Row>) {
  const { setHeaderHeight, onOffset } = useCollapsingHeader({
    headerTitle,
    headerA11yLabel,
    hasHeader: !!listHeaderComponent,
    isListShown: !props.isError || !props.ListErrorComponent,
  });
  return (
    <FileList
      {...props}
      id="collapsable-header-file-list"
      modContained
      onOffset={onOffset}
      listHeaderComponent={<MeasuredView onHeight={setHeaderHeight}>{listHeaderComponent}</MeasuredView>}
    />
  );
}
